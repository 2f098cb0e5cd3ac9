import { TwoColumns } from "app/components/screen/TwoColumns";
import type { AccountOption } from "app/core/entities/account";
import type { Declaration } from "app/core/entities/declaration";
import { ListItemDeclaration } from "app/declarations/management/ListItemDeclaration";
import type { DeclarationActions } from "app/declarations/management/ListItemDeclarationContent";

type ListDeclarationProps = DeclarationActions & {
  accounts: AccountOption[];
  declarations: Declaration[];
  onRetry: () => unknown;
};

/** A card for each account. */
export const ListDeclaration = ({ accounts, declarations, ...actions }: ListDeclarationProps) => (
  <TwoColumns>
    {accounts.map((account) => (
      <ListItemDeclaration
        key={account.id}
        item={account}
        declaration={declarations.find(({ userId }) => userId === account.id)}
        {...actions}
      />
    ))}
  </TwoColumns>
);
