import { NavigationContainer, type NavigationState } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { appConfig } from "app/core/config/appConfig";
import { navigationRef } from "app/core/navigation/navigationService";
import { useBackButtonHandler } from "app/core/navigation/useBackButtonHandler";
import { themeNavigation } from "app/core/theme/themeNavigation";
import { useStores } from "app/core/useStores";
import { navigationDeeplinkConfig } from "app/navigation/navigationDeeplinkConfig";
import { StartScreen } from "app/navigation/StartScreen";

type AppNavigatorProps = {
  initialState?: NavigationState;
  onStateChange: (state?: NavigationState) => void;
};

const canExit = (routeName: string) => appConfig.exitRoutes.includes(routeName);

export const AppNavigator = observer(function AppNavigator(props: AppNavigatorProps) {
  const { authStore, dashboardStore } = useStores().stores;
  const linking = useMemo(
    () => navigationDeeplinkConfig(authStore.activateAccountWithLink, dashboardStore.setDeeplinkForGuest),
    [authStore, dashboardStore],
  );
  useBackButtonHandler(canExit);
  return (
    <NavigationContainer {...props} ref={navigationRef} linking={linking} theme={themeNavigation}>
      <StartScreen />
    </NavigationContainer>
  );
});
