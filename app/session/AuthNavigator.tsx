import { observer } from "mobx-react-lite";
import { useStores } from "app/core/useStores";
import { FirstLoginNavigator, LoginNavigator } from "app/session/screens";

/** What stands in the app's place while nobody is signed in. */
export const AuthNavigator = observer(function AuthNavigator() {
  const { authStore } = useStores().stores;
  return authStore.visitor === "new" ? <FirstLoginNavigator /> : <LoginNavigator />;
});
