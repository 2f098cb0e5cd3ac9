import { CommonActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { findGate } from "app/core/navigation/navigationGate";
import { openBesides } from "app/core/navigation/navigationService";
import type { Target } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";

/** Follows the route that a link or a notification has left, as soon as the patient's data is there. */
export const useParkedRoute = () => {
  const navigation = useNavigation();
  const { appStore, authStore } = useStores().stores;
  const { deeplinkForGuest, setDeeplinkForGuest } = appStore;
  const { isGuestAccount, isUserDataPackageReady, user } = authStore;
  const level = user?.level;

  useEffect(() => {
    if (!deeplinkForGuest) return;
    const { routeName, params } = deeplinkForGuest;
    const gate = findGate(routeName, isGuestAccount, level);
    const explain = () => navigation.dispatch(CommonActions.navigate("IncompleteAccountMenuInfo", gate));
    if (isGuestAccount) {
      // The route itself waits for the account that the guest may create.
      if (gate) explain();
      return;
    }
    if (!isUserDataPackageReady) return;
    if (gate) explain();
    else if (routeName === "FiltersSearch" && params?.toFiltersSearchServices) {
      const routes: Target[] = [
        { name: HOME_DEFAULT_PATH },
        { name: "FiltersSearch", params: { utm_source: true } },
        { name: "FiltersSearchServices", params },
      ];
      navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
    } else if (navigation.isFocused()) {
      // Home may be drawn before the navigation around it is ready.
      navigation.dispatch(CommonActions.navigate(routeName, params));
    } else {
      openBesides(routeName, params);
    }
    setDeeplinkForGuest(null);
  }, [deeplinkForGuest, isGuestAccount, isUserDataPackageReady, level, navigation, setDeeplinkForGuest]);
};
