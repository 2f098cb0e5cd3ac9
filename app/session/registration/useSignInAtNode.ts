import { useNavigation } from "@react-navigation/native";

const SIGN_IN_AT_NODE = {
  index: 1,
  routes: [{ name: "Login" }, { name: "WebviewLoginWk" }],
};

/** Leaves the registration for the sign-in at the national login node, with the sign-in form below it. */
export const useSignInAtNode = () => {
  const navigation = useNavigation();
  return () => {
    const outerStack = navigation.getParent();
    const isLoginStack = outerStack?.getState().routeNames.includes("Login");
    if (isLoginStack) outerStack?.reset(SIGN_IN_AT_NODE);
    else outerStack?.navigate("LoginNavigator", { state: SIGN_IN_AT_NODE });
  };
};
