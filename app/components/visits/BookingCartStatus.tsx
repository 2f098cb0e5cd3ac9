import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { BookingStrip } from "app/components/visits/BookingStrip";
import { BookingStripButton } from "app/components/visits/BookingStripButton";
import type { Booking } from "app/core/entities/booking";
import { getReservationInfoText, isPaymentBegun, isPaymentMade } from "app/core/helpers/bookingStatus";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type BookingCartStatusProps = {
  booking: Booking;
  onPressPay: () => void;
  onPressRemoveOutdated: () => void;
  onPressSearchNewVisit: () => void;
};

/** What a visit in the cart still needs. */
export const BookingCartStatus = (props: BookingCartStatusProps) => (
  <BookingStrip color={color.secondary}>
    <CartStatus {...props} />
  </BookingStrip>
);

const CartStatus = ({ booking, onPressPay, onPressRemoveOutdated, onPressSearchNewVisit }: BookingCartStatusProps) => {
  if (isPaymentMade(booking))
    return <Text preset="smallBold" tx="bookings.paymentProcessingMessage" style={styles.text} />;
  if (booking.isExpired) {
    const text = isPaymentBegun(booking)
      ? translate("schedule.timeEndWhilePaying")
      : `${translate("bookings.bookingCancelled")} ${translate("bookings.bookingCancelled_timeEnd")}`;
    return (
      <>
        <Text preset="smallTighter" text={text} style={styles.text} />
        <View style={styles.buttons}>
          <BookingStripButton tx="bookings.searchNewVisit" onPress={onPressSearchNewVisit} />
          <BookingStripButton tx="bookings.understand" style={styles.understand} onPress={onPressRemoveOutdated} />
        </View>
      </>
    );
  }
  const reservationInfo = getReservationInfoText(booking);
  return (
    <>
      <Text preset="smallBold" tx="bookings.finishYourAppointment" style={styles.text} />
      <BookingStripButton tx="bookings.pay" onPress={onPressPay} />
      {Boolean(reservationInfo) && <Text preset="smallerMinus" text={reservationInfo} style={styles.text} />}
    </>
  );
};

const styles = StyleSheet.create({
  text: { textAlign: "center" },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: spacing.xxs },
  understand: { minWidth: 86 },
});
