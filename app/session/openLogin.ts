import type { NavigationState, PartialState } from "@react-navigation/native";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import type { AuthStore } from "app/session/AuthStore";

export type Visitor = Pick<AuthStore, "isInside" | "isGuestAccount" | "setGuestAccount">;

const getReachableRoutes = (state?: NavigationState | PartialState<NavigationState>): string[] =>
  state ? [...(state.routeNames ?? []), ...getReachableRoutes(state.routes[state.index ?? 0].state)] : [];

/** The first of a visitor's screens once what they have done before is finished. On the first run it is a stack of its own. */
export const getLoginRoute = () => {
  const hasLogin = navigationRef.getRootState()?.routeNames.includes("Login");
  return { name: hasLogin ? "Login" : "LoginNavigator" } as const;
};

/** Shows the sign-in form from wherever a guest or a visitor is: some stacks hold it, the others the stack that does. */
export const openLogin = ({ isInside, isGuestAccount, setGuestAccount }: Visitor) => {
  // Out of guest mode, the form comes by itself.
  if (isGuestAccount) setGuestAccount(false, false, true);
  if (isInside) return;
  const routes = navigationRef.isReady() ? getReachableRoutes(navigationRef.getRootState()) : [];
  if (routes.includes("Login")) navigate("Login");
  else navigate("LoginNavigator", { screen: "Login" });
};
