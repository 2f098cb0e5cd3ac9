import { FailedLoad } from "app/components/lists/FailedLoad";
import { RecordCard } from "app/components/visits/RecordCard";
import type { AccountOption } from "app/core/entities/account";
import type { Declaration } from "app/core/entities/declaration";
import {
  type DeclarationActions,
  ListItemDeclarationContent,
} from "app/declarations/management/ListItemDeclarationContent";

type ListItemDeclarationProps = DeclarationActions & {
  item: AccountOption;
  /** Absent when it couldn't be loaded. */
  declaration?: Declaration;
  onRetry: () => unknown;
};

/** The declaration of one account. */
export const ListItemDeclaration = ({ item, declaration, onRetry, ...actions }: ListItemDeclarationProps) => (
  <RecordCard ownerId={item.id} names={[]}>
    {declaration ? (
      <ListItemDeclarationContent item={item} declaration={declaration} {...actions} />
    ) : (
      <FailedLoad tx="declaration.loadFailed" onRetry={onRetry} />
    )}
  </RecordCard>
);
