import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { hasReservationTimeEnded, isPaymentMade } from "app/core/helpers/bookingStatus";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Tells the patient when the cart no longer holds the visit that the screen shows, and leads on. */
export const useReservationEnd = (booking?: Booking) => {
  const { modalStore } = useStores().stores;
  const isFocused = useIsFocused();
  useEveryMinute();
  const isOver =
    booking?.bookingStatus === BookingStatus.CART && !isPaymentMade(booking) && hasReservationTimeEnded(booking);

  const tell = useEffectEvent(() => {
    const leave = () => modalStore.hideThen(goBack);
    const searchAgain = () => {
      leave();
      trackEvent("search_new_visit");
      navigate("FiltersSearch");
    };
    modalStore.openAlert({
      title: translate("bookings.bookingCancelled"),
      description: translate("bookings.bookingCancelled_timeEnd"),
      noCloseButton: true,
      backdropCloseDisabled: true,
      buttonsVertical: true,
      buttons: [
        { title: translate("bookings.understand"), onPress: leave },
        { title: translate("bookings.searchNewVisit"), preset: "border", onPress: searchAgain },
      ],
    });
  });
  useEffect(() => {
    if (isOver && isFocused) tell();
  }, [isOver, isFocused]);
};
