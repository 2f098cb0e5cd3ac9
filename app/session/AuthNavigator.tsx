import { observer } from "mobx-react-lite";
import { useStores } from "app/core/useStores";
import { FirstLoginNavigator } from "app/session/FirstLoginNavigator";
import { LoginNavigator } from "app/session/LoginAndRegisterNavigators";

/** What stands in the app's place while nobody is signed in. */
export const AuthNavigator = observer(function AuthNavigator() {
  const { lastLogin } = useStores().stores.authStore;
  return lastLogin ? <LoginNavigator /> : <FirstLoginNavigator />;
});
