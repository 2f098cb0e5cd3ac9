import { observer } from "mobx-react-lite";
import { Text } from "app/components/texts/Text";
import { BookingStrip } from "app/components/visits/BookingStrip";
import { palette } from "app/core/theme/palette";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type BookingCurrentUserHeaderProps = {
  /** Absent in a record that names nobody. */
  accountId?: number;
  /** Its list holds the records of every account, whichever one is chosen. */
  isShared?: boolean;
};

/** Names the account that a card's record belongs to, where it could be another one. */
export const BookingCurrentUserHeader = observer(function BookingCurrentUserHeader({
  accountId,
  isShared,
}: BookingCurrentUserHeaderProps) {
  const { allRealAccounts, hasSubAccounts, isAllAccount } = useStores().stores.authStore;
  if (accountId === undefined || (!isAllAccount && !(isShared && hasSubAccounts))) return null;
  const account = allRealAccounts.find(({ id }) => id === accountId);
  return (
    <BookingStrip color={account?.color ?? palette.grey2}>
      <Text preset="smallWhiteBold" text={account?.firstName || translate("error.unknownUser")} />
    </BookingStrip>
  );
});
