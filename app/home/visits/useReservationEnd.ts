import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { openBesides } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Tells the patient that the cart no longer holds the visit that the screen shows, and leads on. */
export const useReservationEnd = ({ id, person }: Booking, isExpired: boolean) => {
  const { bookingStore, modalStore } = useStores().stores;
  const isFocused = useIsFocused();
  const navigation = useNavigation();

  const tell = useEffectEvent(() => {
    const leave = () => {
      bookingStore.forgetExpired([id]);
      modalStore.hideThen(navigation.goBack);
    };
    const searchAgain = () => {
      leave();
      trackEvent("search_new_visit");
      openBesides("FiltersSearch", { accountId: person.id });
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
    if (isExpired && isFocused) tell();
  }, [isExpired, isFocused]);
};
