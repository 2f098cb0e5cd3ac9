import { useEffect, useState } from "react";
import { findGate } from "app/core/navigation/navigationGate";
import { navigate, openBesides } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** Follows the route that a link or a notification has left, as soon as the patient's data is there. */
export const useParkedRoute = () => {
  const { appStore, authStore } = useStores().stores;
  const { deeplinkForGuest, setDeeplinkForGuest } = appStore;
  const { isGuestAccount, isUserDataPackageReady, user } = authStore;
  const level = user?.level;
  // Home is drawn before the navigation around it is ready.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(true), []);

  useEffect(() => {
    if (!deeplinkForGuest || !isReady || !(isGuestAccount || isUserDataPackageReady)) return;
    const { routeName, params } = deeplinkForGuest;
    const gate = findGate(routeName, isGuestAccount, level);
    if (gate) openBesides("IncompleteAccountMenuInfo", gate);
    // The route itself waits for the account that the guest may create.
    if (isGuestAccount) return;
    setDeeplinkForGuest(null);
    if (gate) return;
    if (routeName === "FiltersSearch" && params?.toFiltersSearchServices) {
      openBesides("FiltersSearch", { utm_source: true });
      navigate("FiltersSearchServices", params);
    } else openBesides(routeName, params);
  }, [deeplinkForGuest, isGuestAccount, isReady, isUserDataPackageReady, level, setDeeplinkForGuest]);
};
