import { useNavigation } from "@react-navigation/native";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** Opens the sign-in at the national login node, unless the device is offline, which it then says. */
export const useNationalLogin = () => {
  const { authStore } = useStores().stores;
  const navigation = useNavigation();
  return async () => {
    if (isWeb || (await authStore.signIn.checkInternetConnection())) navigation.navigate("WebviewLoginWk");
  };
};
