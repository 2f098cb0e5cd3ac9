import { useFocusEffect } from "@react-navigation/native";
import { when } from "mobx";
import { useCallback, useState } from "react";
import { findOutcomes } from "app/booking/cart/findOutcomes";
import { tellOfGone } from "app/booking/cart/tellOfGone";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { useWhileSeen } from "app/core/helpers/useWhileSeen";
import { whileHere } from "app/core/helpers/whileHere";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/**
 * Keeps the cart as the backend has it while it is looked at, and tells what has changed there by itself. Gives whether
 * it has been loaded since the patient has come to it.
 */
export const useCartRefresh = (navigation: ScreenProps<"ScheduleCart">["navigation"]) => {
  const { stores } = useStores();
  const { accountStore, authStore, bookingStore, modalStore } = stores;
  const { isGuestAccount, profile } = authStore;
  const [isKnown, setIsKnown] = useState(false);

  const refresh = useCallback(async () => {
    const isToPay = ({ id }: Booking) => bookingStore.bookingsToPay.some((booking) => booking.id === id);
    const { bookingsToPay, bookingsUnpaid, cart } = bookingStore;
    // Right after a booking it is on its way. A browser would hold the same call back until the first one has ended.
    await (cart.isLoading ? whileHere(when(() => !cart.isLoading)) : bookingStore.getBookings(BookingStatus.CART));
    setIsKnown(true);
    // Their payment may still arrive.
    bookingStore.setBookingsUnpaid(bookingStore.bookingsUnpaid.filter(isToPay));
    const outcomes = await findOutcomes(bookingsToPay, bookingStore.bookingsCart);
    // That a payment was refused has to be read first.
    await when(() => !modalStore.isVisibleModal);
    // What a payment under way changes is told at its end.
    if (!navigation.isFocused() || bookingStore.paying) return;
    if (outcomes.includes("expired")) {
      tellOfGone(stores, bookingsToPay, outcomes);
    } else if (outcomes.includes("paid") && bookingsUnpaid.length > 0 && bookingStore.bookingsToPay.length === 0) {
      // Many go back by themselves once they have paid, and don't wait for the operator to lead them.
      navigation.replace("ScheduleResult", { accountId: accountStore.chosenUserId, payOnline: true });
    } else if (outcomes.includes("paid") && bookingStore.bookingsToPay.length > 0) {
      modalStore.openSimpleInfoModal("schedule.paidAreBooked");
    } else if (outcomes.includes("booked")) {
      modalStore.openSimpleInfoModal("schedule.restIsBooked");
    }
  }, [stores, accountStore, bookingStore, modalStore, navigation]);

  const follow = useCallback(() => {
    if (isGuestAccount) return;
    profile.getMissingUserData();
    refresh().catch((error) => consoleDev("Refresh the cart", error));
  }, [isGuestAccount, profile, refresh]);
  useFocusEffect(
    useCallback(() => {
      setIsKnown(false);
      follow();
    }, [follow]),
  );
  useWhileSeen(follow);
  return isKnown;
};
