import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Text } from "app/components/texts/Text";
import { BookingStrip } from "app/components/visits/BookingStrip";
import type { Booking } from "app/core/entities/booking";
import { getReservationInfoText, hasReservationTimeEnded, isPaymentMade } from "app/core/helpers/bookingStatus";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type BookingCartStatusProps = {
  booking: Booking;
  /** Until the ended reservation is gone. */
  cartManagementLoading: boolean;
  onPressPay: () => void;
  onPressRemoveOutdated: () => unknown;
  onPressSearchNewVisit: () => void;
};

/** What a visit in the cart still needs. */
export const BookingCartStatus = (props: BookingCartStatusProps) => (
  <BookingStrip color={color.secondary}>
    <CartStatus {...props} />
  </BookingStrip>
);

const CartStatus = ({
  booking,
  cartManagementLoading,
  onPressPay,
  onPressRemoveOutdated,
  onPressSearchNewVisit,
}: BookingCartStatusProps) => {
  if (isPaymentMade(booking)) return <Text preset="smallBold" tx="bookings.paymentProcessingMessage" />;
  if (hasReservationTimeEnded(booking)) {
    const text = `${translate("bookings.bookingCancelled")} ${translate("bookings.bookingCancelled_timeEnd")}`;
    return (
      <>
        <Text preset="smallTighter" text={text} style={styles.text} />
        <View style={styles.buttons}>
          <Button preset="bookingSmallWhite" tx="bookings.searchNewVisit" onPress={onPressSearchNewVisit} />
          <Button
            preset="bookingSmallWhite"
            tx="bookings.understand"
            disabled={cartManagementLoading}
            isLoading={cartManagementLoading}
            loadingSize={15}
            style={styles.understand}
            onPress={onPressRemoveOutdated}
          />
        </View>
      </>
    );
  }
  const reservationInfo = getReservationInfoText(booking);
  return (
    <>
      <Text preset="smallBold" tx="bookings.finishYourAppointment" />
      <Button preset="bookingSmallWhite" tx="bookings.pay" onPress={onPressPay} />
      {Boolean(reservationInfo) && <Text preset="smallerMinus" text={reservationInfo} style={styles.reservation} />}
    </>
  );
};

const styles = StyleSheet.create({
  text: { textAlign: "center" },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: spacing.xxs },
  understand: { minWidth: 86 },
  reservation: { marginTop: spacing.xxs, textAlign: "center" },
});
