import { type NavigationProp, type ParamListBase, StackActions, useRoute } from "@react-navigation/native";
import { navigate } from "app/core/navigation/navigationService";
import { findLastBeginning } from "app/core/navigation/openedBesides";
import type { Target } from "app/core/navigation/RouteParams";

type NextScreen = Target<"name", "ScheduleResult" | "ScheduleCart">;

/**
 * Puts what has come of a screen in its place. Who has left it meanwhile learns of it all the same, and one more visit
 * leads back to the cart in which the others are.
 */
export const useNextScreen = (
  navigation: Pick<NavigationProp<ParamListBase>, "dispatch" | "getState" | "isFocused">,
) => {
  const { key } = useRoute();
  return ({ name, params }: NextScreen) => {
    const { routes } = navigation.getState();
    const isOpen = routes.some((route) => route.key === key);
    // It may have been begun from the cart.
    const start = Math.max(findLastBeginning(routes) - 1, 0);
    const isBelow = routes.slice(start).some((route) => route.name === name);
    if (isBelow && navigation.isFocused()) navigation.dispatch(StackActions.popTo(name, params));
    else if (isOpen && !isBelow) navigation.dispatch(StackActions.replace(name, params));
    else navigate(name, params);
  };
};
