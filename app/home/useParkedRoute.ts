import { useEffect, useRef, useState } from "react";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { findGate } from "app/core/navigation/navigationGate";
import { followParked, navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** The parked routes of which a guest knows why they are closed. */
const explained = new WeakSet<object>();

/** Follows the route that a link or a notification has left, as soon as the patient's data is there. */
export const useParkedRoute = () => {
  const { appStore, authStore } = useStores().stores;
  const { deeplinkForGuest, setDeeplinkForGuest } = appStore;
  const { isGuestAccount, isUserDataPackageReady, user } = authStore;
  const level = user?.level;
  // Home is drawn before the navigation around it is ready.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => setIsReady(true), []);
  // It may be over by now. Right after a sign-in it isn't, and a screen that is refused all the same mustn't come again.
  const isSessionOld = useRef(false);

  useEffect(() => {
    if (!deeplinkForGuest || !isReady || !(isGuestAccount || isUserDataPackageReady)) return;
    const { routeName, params } = deeplinkForGuest;
    const gate = findGate(routeName, isGuestAccount, level);
    const follow = (route: GuestDeeplink) => followParked(route, isSessionOld.current ? deeplinkForGuest : undefined);
    // The route itself waits for the account that the guest may create.
    if (isGuestAccount) {
      if (gate && !explained.has(deeplinkForGuest)) follow({ routeName: "IncompleteAccountMenuInfo", params: gate });
      explained.add(deeplinkForGuest);
      return;
    }
    setDeeplinkForGuest(null);
    if (gate) follow({ routeName: "IncompleteAccountMenuInfo", params: gate });
    else if (routeName === "FiltersSearch" && params?.toFiltersSearchServices) {
      follow({ routeName, params: { accountId: undefined, utm_source: true } });
      navigate("FiltersSearchServices", params);
    } else follow(deeplinkForGuest);
  }, [deeplinkForGuest, isGuestAccount, isReady, isUserDataPackageReady, level, setDeeplinkForGuest]);

  useEffect(() => {
    isSessionOld.current = isUserDataPackageReady;
  }, [isUserDataPackageReady]);
};
