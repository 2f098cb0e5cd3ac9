import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { isPaymentBegun } from "app/core/helpers/bookingStatus";
import { openBesides } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Tells the patient that the cart no longer holds the visit that the screen shows, and leads on. */
export const useReservationEnd = ({ id, person }: Booking, expired?: Booking) => {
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
    const mayBePaid = expired && isPaymentBegun(expired);
    modalStore.openAlert({
      onlyTitle: mayBePaid,
      title: translate(mayBePaid ? "schedule.timeEndWhilePaying" : "bookings.bookingCancelled"),
      description: mayBePaid ? undefined : translate("bookings.bookingCancelled_timeEnd"),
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
    if (expired && isFocused) tell();
  }, [expired, isFocused]);
};
