import type { NavigationState, PartialState } from "@react-navigation/native";
import { navigate, navigationRef } from "app/core/navigation/navigationService";

const getReachableRoutes = (state?: NavigationState | PartialState<NavigationState>): string[] =>
  state ? [...(state.routeNames ?? []), ...getReachableRoutes(state.routes[state.index ?? 0].state)] : [];

/** Shows the sign-in form from wherever the patient is: some stacks hold it, the others hold the stack that does. */
export const openLogin = () => {
  const routes = navigationRef.isReady() ? getReachableRoutes(navigationRef.getRootState()) : [];
  if (routes.includes("Login")) navigate("Login");
  else navigate("LoginNavigator", { screen: "Login" });
};
