import { useMemo } from "react";
import type { BookingCardActions } from "app/components/visits/ListItemBooking";
import type { CancelBookingRoute } from "app/core/enums";
import { useStores } from "app/core/useStores";

/** They stay the same, so that a list that changes draws only those cards that do. */
export const useBookingCardActions = (origin: CancelBookingRoute): BookingCardActions => {
  const { bookingStore } = useStores().stores;
  return useMemo(
    () => ({
      onPressCancelBookingIcon: (booking) => bookingStore.onPressCancelBooking(booking, origin),
      onPressChangeBookingIcon: (booking) => bookingStore.onPressChangeBooking(booking),
      onPressRemoveOutdatedBooking: (id) => bookingStore.forgetExpired([id]),
    }),
    [bookingStore, origin],
  );
};
