import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus, CancelBookingRoute } from "app/core/enums";
import { isPaymentMade } from "app/core/helpers/bookingStatus";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** What the patient can do with a visit to come. */
export const VisitButtons = ({ booking }: { booking: Booking }) => {
  const { bookingStore } = useStores().stores;
  const navigation = useNavigation();
  const pay = () => {
    trackEvent("dashboard_press_pay");
    goBack();
    navigate("ScheduleCart", { accountId: booking.person.id });
  };
  if (booking.bookingStatus === BookingStatus.CART) {
    return isPaymentMade(booking) ? null : <Button tx="bookings.pay" onPress={pay} />;
  }
  const changeDate = () => {
    trackEvent("change_dates_of_visit");
    bookingStore.onPressChangeBooking(booking, navigation.goBack);
  };
  return (
    <View style={styles.buttons}>
      <Button tx="bookings.changeDate" onPress={changeDate} />
      <Button
        preset="border"
        tx="bookings.cancel"
        onPress={() => bookingStore.onPressCancelBooking(booking, CancelBookingRoute.DETAILS, navigation.goBack)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ buttons: { gap: spacing.xs } });
