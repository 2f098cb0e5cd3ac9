import { leaveCart, navigateBackIfHome } from "app/booking/cart/leaveCart";
import { trackEvent } from "app/core/analytics";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { getPreviousRoute, navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

type Stores = RootStore["stores"];

/** The details of a visit that is gone are no place to go back to. */
const leaveEmptyCart = (stores: Stores) => {
  if (getPreviousRoute()?.name === "HomeBookingFuture") navigate(HOME_DEFAULT_PATH);
  else leaveCart(stores);
};

export const askToRemoveOne = (stores: Stores, booking: Booking) => {
  const { bookingStore, modalStore } = stores;
  const remove = async () => {
    trackEvent("cart_abort");
    if (!(await bookingStore.removeBookingFromCart(booking, true))) return;
    if (!navigateBackIfHome() && !bookingStore.isCartNotEmpty) leaveEmptyCart(stores);
  };
  modalStore.openAlert({
    onlyTitle: true,
    title: translate("alerts.areYouSureToDeleteItemFromCart"),
    buttonsVertical: true,
    buttons: [
      { title: translate("schedule.dontAbortBooking") },
      { title: translate("schedule.abortBooking"), preset: "border", onPress: () => modalStore.hideThen(remove) },
    ],
  });
};

export const askToRemoveAll = (stores: Stores) => {
  const { bookingStore, modalStore } = stores;
  const { bookingsToPay } = bookingStore;
  const remove = async () => {
    if ((await bookingStore.removeAllFromCart(bookingsToPay)) && !bookingStore.isCartNotEmpty) leaveEmptyCart(stores);
  };
  modalStore.openAlert({
    title: translate("alerts.areYouSureYouWantClearCart"),
    buttonsVertical: true,
    buttons: [
      { title: translate("common.yes"), onPress: () => modalStore.hideThen(remove) },
      { title: translate("common.no"), preset: "border" },
    ],
  });
};
