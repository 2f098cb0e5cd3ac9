import { type StyleProp, View, type ViewStyle } from "react-native";
import { BookingConfirmation } from "app/components/visits/BookingConfirmation";
import { BookingSurveyButton } from "app/components/visits/BookingSurveyButton";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { canConfirmPresence, isPaidOrFree, shouldShowSurvey } from "app/core/helpers/bookingStatus";
import { isRemoteService } from "app/core/helpers/serviceMethod";
import { useStores } from "app/core/useStores";

type BookingRequestsProps = { booking: Booking; style?: StyleProp<ViewStyle> };

/** What a visit asks of the patient now: to say that they have come, to answer questions. */
export const BookingRequests = ({ booking, style }: BookingRequestsProps) => {
  const { modalStore, notificationStore } = useStores().stores;
  const { bookingStatus, service } = booking;
  const isArrivalExpected =
    bookingStatus === BookingStatus.PLANNED && isPaidOrFree(booking) && !isRemoteService(service);
  const hasQuestions = bookingStatus !== BookingStatus.CART && shouldShowSurvey(booking);
  if (!isArrivalExpected && !hasQuestions) return null;

  const confirmArrival = () => {
    if (!canConfirmPresence(booking)) {
      modalStore.openSimpleInfoModal("bookings.confirmationAvailable30MinutesBefore");
      return;
    }
    trackEvent("confirm_arrival");
    notificationStore.handleVisitConfirmation(booking);
  };
  return (
    <View style={style}>
      {isArrivalExpected && <BookingConfirmation {...booking} onPressConfirm={confirmArrival} />}
      {hasQuestions && <BookingSurveyButton {...booking} />}
    </View>
  );
};
