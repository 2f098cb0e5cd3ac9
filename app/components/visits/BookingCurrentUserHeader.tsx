import { observer } from "mobx-react-lite";
import { Text } from "app/components/texts/Text";
import { BookingStrip } from "app/components/visits/BookingStrip";
import { useNamedOwner } from "app/components/visits/useNamedOwner";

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
  const owner = useNamedOwner(accountId, isShared);
  return (
    owner && (
      <BookingStrip color={owner.color}>
        <Text preset="smallWhiteBold" text={owner.name} />
      </BookingStrip>
    )
  );
});
