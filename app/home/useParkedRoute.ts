import { useEffect, useState } from "react";
import { findGate } from "app/core/navigation/navigationGate";
import { navigate, openBesides } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** The parked routes of which a guest knows why they are closed. */
const explained = new WeakSet<object>();

/** Follows the route that a link or a notification has left, as soon as the patient's data is there. */
export const useParkedRoute = () => {
  const { appStore, authStore } = useStores().stores;
  const { deeplinkForGuest, setDeeplinkForGuest } = appStore;
  const { isGuestAccount, isUserDataPackageReady } = authStore;
  // Home is drawn before the navigation around it is ready.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(true), []);

  useEffect(() => {
    if (!deeplinkForGuest || !isReady || !(isGuestAccount || isUserDataPackageReady)) return;
    const { routeName, params } = deeplinkForGuest;
    const gate = findGate(routeName, authStore);
    // The route itself waits for the account that the guest may create.
    if (isGuestAccount) {
      if (gate && !explained.has(deeplinkForGuest)) openBesides("IncompleteAccountMenuInfo", gate);
      explained.add(deeplinkForGuest);
      return;
    }
    // Then it waits for the next session.
    if (authStore.hasTokenExpired(authStore.refreshToken)) {
      authStore.logout(true);
      return;
    }
    setDeeplinkForGuest(null);
    if (gate) openBesides("IncompleteAccountMenuInfo", gate);
    else if (routeName === "FiltersSearch" && params?.toFiltersSearchServices) {
      openBesides("FiltersSearch", { accountId: undefined, utm_source: true });
      navigate("FiltersSearchServices", params);
    } else openBesides(routeName, params);
  }, [authStore, deeplinkForGuest, isGuestAccount, isReady, isUserDataPackageReady, setDeeplinkForGuest]);
};
