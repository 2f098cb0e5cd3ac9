import { type StyleProp, View, type ViewStyle } from "react-native";
import { BookingConfirmation } from "app/components/visits/BookingConfirmation";
import { BookingSurveyButton } from "app/components/visits/BookingSurveyButton";
import { confirmArrival } from "app/components/visits/confirmArrival";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { canConfirmPresence, isPaidOrFree, shouldShowSurvey } from "app/core/helpers/bookingStatus";
import { isRemoteService } from "app/core/helpers/serviceMethod";
import { useStores } from "app/core/useStores";

type BookingRequestsProps = { booking: Booking; style?: StyleProp<ViewStyle> };

/** What a visit asks of the patient now: to say that they have come, to answer questions. */
export const BookingRequests = ({ booking, style }: BookingRequestsProps) => {
  const rootStore = useStores();
  const { bookingStatus, service } = booking;
  const isArrivalExpected =
    bookingStatus === BookingStatus.PLANNED && isPaidOrFree(booking) && !isRemoteService(service);
  const hasQuestions = bookingStatus !== BookingStatus.CART && shouldShowSurvey(booking);
  if (!isArrivalExpected && !hasQuestions) return null;

  const confirm = () => {
    if (!canConfirmPresence(booking)) {
      rootStore.stores.modalStore.openSimpleInfoModal("bookings.confirmationAvailable30MinutesBefore");
      return;
    }
    trackEvent("confirm_arrival");
    confirmArrival(booking, rootStore);
  };
  return (
    <View style={style}>
      {isArrivalExpected && <BookingConfirmation {...booking} onPressConfirm={confirm} />}
      {hasQuestions && <BookingSurveyButton {...booking} />}
    </View>
  );
};
