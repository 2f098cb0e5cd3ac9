import { isCartAboveHome, leaveCart } from "app/booking/cart/leaveCart";
import { trackEvent } from "app/core/analytics";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { getPreviousRoute } from "app/core/navigation/navigationService";
import type { OwnNavigation } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

type Stores = RootStore["stores"];

/** The details of a visit that is gone are no place to go back to. */
const leaveEmptyCart = (stores: Stores, navigation: OwnNavigation) => {
  if (getPreviousRoute()?.name === "HomeBookingFuture") navigation.navigate(HOME_DEFAULT_PATH);
  else leaveCart(stores, navigation);
};

export const askToRemoveOne = (stores: Stores, navigation: OwnNavigation, booking: Booking) => {
  const { bookingStore, modalStore } = stores;
  const remove = async () => {
    trackEvent("cart_abort");
    if (!(await bookingStore.removeBookingFromCart(booking, true))) return;
    if (isCartAboveHome() || !bookingStore.isCartNotEmpty) leaveEmptyCart(stores, navigation);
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

export const askToRemoveAll = (stores: Stores, navigation: OwnNavigation) => {
  const { bookingStore, modalStore } = stores;
  const { bookingsToPay } = bookingStore;
  const remove = async () => {
    const isGone = await bookingStore.removeAllFromCart(bookingsToPay);
    if (isGone && !bookingStore.isCartNotEmpty) leaveEmptyCart(stores, navigation);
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
