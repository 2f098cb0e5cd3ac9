import { type NavigationProp, type ParamListBase, StackActions } from "@react-navigation/native";
import { useIsMounted } from "app/core/helpers/useIsMounted";
import { navigateAsTold } from "app/core/navigation/navigationService";
import type { Target } from "app/core/navigation/RouteParams";

type NextScreen = Target<"name", "ScheduleResult" | "ScheduleCart">;

/** Puts what has come of a screen in its place. Who has left it meanwhile learns of it all the same. */
export const useNextScreen = (navigation: Pick<NavigationProp<ParamListBase>, "dispatch">) => {
  const isMounted = useIsMounted();
  return ({ name, params }: NextScreen) => {
    if (isMounted()) navigation.dispatch(StackActions.replace(name, params));
    else navigateAsTold(name, params);
  };
};
