import { type NavigationProp, useNavigation } from "@react-navigation/native";
import type { RouteParams, Target } from "app/core/navigation/RouteParams";

const SIGN_IN_AT_NODE: { index: number; routes: Target[] } = {
  index: 1,
  routes: [{ name: "Login" }, { name: "WebviewLoginWk" }],
};

/** Leaves the registration for the sign-in at the national login node, with the sign-in form below it. */
export const useSignInAtNode = () => {
  const navigation = useNavigation();
  return () => {
    const outerStack = navigation.getParent<NavigationProp<RouteParams>>();
    const isLoginStack = outerStack?.getState().routeNames.includes("Login");
    if (isLoginStack) outerStack?.reset(SIGN_IN_AT_NODE);
    else outerStack?.navigate("LoginNavigator", { state: SIGN_IN_AT_NODE });
  };
};
