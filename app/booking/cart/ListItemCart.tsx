import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { NamedCard } from "app/components/texts/NamedCard";
import { Text } from "app/components/texts/Text";
import { StatusLine } from "app/components/visits/StatusLine";
import type { Booking } from "app/core/entities/booking";
import { BookingPaymentMethod, PaymentStatus } from "app/core/enums";
import { getPayStatusCart, getReservationEnd, isPaymentMade } from "app/core/helpers/bookingStatus";
import { formatDate } from "app/core/helpers/dates";
import { formatPriceWithCurrency } from "app/core/helpers/formatPriceWithCurrency";
import { getVisitName } from "app/core/helpers/getVisitName";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

export type ListItemCartProps = {
  item: Booking;
  /** Where there is only one to pay online, the button below the list does it. */
  multiplePayOnlineServices: boolean;
  /** No payment can be started now. */
  isBusy: boolean;
  /** The visit that is being paid alone. */
  payingId?: unknown;
  onPayOnlineFromListItem: (booking: Booking) => unknown;
  onPressDelete: (booking: Booking) => void;
};

/** A visit in the cart. */
export const ListItemCart = observer(function ListItemCart({
  item,
  multiplePayOnlineServices,
  isBusy,
  payingId,
  onPayOnlineFromListItem,
  onPressDelete,
}: ListItemCartProps) {
  const { findAccount, hasSubAccounts } = useStores().stores.accountStore;
  const { id, onlinePayStatus, paymentMethod, person, personnel, service, startTime } = item;
  const owner = findAccount(person.id);
  const visitName = getVisitName(item, hasSubAccounts ? owner?.firstName : undefined);
  const payStatus = getPayStatusCart(onlinePayStatus);
  const reservationEnd = isPaymentMade(item) ? "" : formatDate(getReservationEnd(item), "HH:mm");
  const isPayableOnline =
    !isPaymentMade(item) &&
    (paymentMethod === BookingPaymentMethod.ONLINE || paymentMethod === BookingPaymentMethod.ONLINE_OR_STATIONARY);
  return (
    <View style={styles.item}>
      <NamedCard name={visitName}>
        <Text preset="regularBoldTighter" text={service.name} />
        {hasSubAccounts && <Text preset="smallTighter" text={owner?.label} />}
        <Text
          preset="smallTighter"
          text={formatDate(startTime, `dd.MM.yyyy EEEE, '${translate("bookings.hourShort")}' HH:mm`)}
        />
        <Text preset="smallTighter" text={personnel.title} />
        <View style={styles.row}>
          <Icon icon={Icons.WALLET} size={20} style={styles.icon} />
          <Text preset="smallTighter" style={styles.price}>
            {translate("schedule.price")}
            <Text
              preset="smallBold"
              text={formatPriceWithCurrency(service.price) || translate("schedule.priceUnknown")}
            />
          </Text>
          <Text preset="linkSmallColored" tx="schedule.cancelAppointment" onPress={() => onPressDelete(item)} />
        </View>
        {reservationEnd !== "" && (
          <Text preset="smallTighter" text={`${translate("bookings.visitBookedUntil")} ${reservationEnd}`} />
        )}
        {payStatus?.text && (
          // On the phone a dialog tells of a refusal.
          <View role={isWeb && onlinePayStatus === PaymentStatus.REJECTED ? "alert" : undefined}>
            <StatusLine {...payStatus} />
          </View>
        )}
        {isPayableOnline && multiplePayOnlineServices && (
          <Button
            preset="bookingPrimary"
            tx="bookings.payOnline"
            disabled={isBusy}
            isLoading={payingId === id}
            onPress={() => onPayOnlineFromListItem(item)}
          />
        )}
      </NamedCard>
    </View>
  );
});

const styles = StyleSheet.create({
  item: { gap: spacing.xxxs },
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  icon: { tintColor: color.primary },
  price: { flex: 1 },
});
