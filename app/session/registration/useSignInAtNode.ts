import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { LoginScreenName, RegisterScreenName } from "app/session/screenNames";

const SIGN_IN_AT_NODE = {
  index: 1,
  routes: [{ name: LoginScreenName.Login }, { name: LoginScreenName.WebviewLoginWk }],
};

/** Leaves the registration for the sign-in at the national login node, with the sign-in form below it. */
export const useSignInAtNode = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return () => {
    const outerStack = navigation.getParent();
    const isLoginStack = outerStack?.getState().routeNames.includes(LoginScreenName.Login);
    if (isLoginStack) outerStack?.reset(SIGN_IN_AT_NODE);
    else outerStack?.navigate(RegisterScreenName.LoginNavigator, { state: SIGN_IN_AT_NODE });
  };
};
