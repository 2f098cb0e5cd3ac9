import { CommonActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { Target } from "app/core/navigation/RouteParams";
import { useStores } from "app/core/useStores";

/** Follows the route that a link or a notification has left, as soon as the patient's data is there. */
export const useParkedRoute = () => {
  const navigation = useNavigation();
  const { appStore, authStore } = useStores().stores;
  const { deeplinkForGuest, setDeeplinkForGuest } = appStore;
  const { isUserDataPackageReady } = authStore;

  useEffect(() => {
    if (!deeplinkForGuest || !isUserDataPackageReady) return;
    const { routeName, params } = deeplinkForGuest;
    if (routeName === "FiltersSearch" && params?.toFiltersSearchServices) {
      const routes: Target[] = [
        { name: HOME_DEFAULT_PATH },
        { name: "FiltersSearch", params: { utm_source: true } },
        { name: "FiltersSearchServices", params },
      ];
      navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
    } else {
      navigation.dispatch(CommonActions.navigate(routeName, params));
    }
    setDeeplinkForGuest(null);
  }, [deeplinkForGuest, isUserDataPackageReady, navigation, setDeeplinkForGuest]);
};
