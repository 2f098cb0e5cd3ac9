import { NavigationContainer, type NavigationState } from "@react-navigation/native";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect, useMemo } from "react";
import { appConfig } from "app/core/config/appConfig";
import { navigationRef } from "app/core/navigation/navigationService";
import { useBackButtonHandler } from "app/core/navigation/useBackButtonHandler";
import { themeNavigation } from "app/core/theme/themeNavigation";
import { useStores } from "app/core/useStores";
import { isHomeOpen } from "app/navigation/isHomeOpen";
import { navigationDeeplinkConfig } from "app/navigation/navigationDeeplinkConfig";
import { withPageAddresses } from "app/navigation/web/pageAddresses";
import { WebWrapper } from "app/navigation/web/WebWrapper";
import { isWeb } from "app/platform/flags";
import { clearPageAddress } from "app/platform/page";
import { AuthNavigator } from "app/session/AuthNavigator";

type AppNavigatorProps = {
  /** Everything behind the sign-in. It loads on demand, so that nobody who only signs in waits for it. */
  HomeNavigator: ComponentType;
  initialState?: NavigationState;
  onStateChange: (state?: NavigationState) => void;
};

const canExit = (routeName: string) => appConfig.exitRoutes.includes(routeName);

export const AppNavigator = observer(function AppNavigator({
  HomeNavigator,
  initialState,
  onStateChange,
}: AppNavigatorProps) {
  const { appStore, authStore, dashboardStore } = useStores().stores;
  const linking = useMemo(() => {
    const links = navigationDeeplinkConfig(authStore.activateAccountWithLink, dashboardStore.setDeeplinkForGuest);
    return isWeb ? withPageAddresses(links, () => isHomeOpen(authStore), dashboardStore.setDeeplinkForGuest) : links;
  }, [authStore, dashboardStore]);
  useBackButtonHandler(canExit);
  useEffect(() => reaction(() => authStore.shouldShowHomeNavigator, clearPageAddress), [authStore]);

  /** The page frame shows itself by it. */
  const reportRoute = () => {
    if (isWeb) appStore.setCurrentRouteName(navigationRef.getCurrentRoute()?.name ?? "");
  };
  const isHome = authStore.shouldShowHomeNavigator;
  const tree = isHome ? <HomeNavigator /> : <AuthNavigator />;
  return (
    <NavigationContainer
      // On the web it remembers every screen for the browser's "back", which must not lead to the last patient's records.
      key={isWeb ? String(isHome) : undefined}
      ref={navigationRef}
      initialState={initialState}
      linking={linking}
      theme={themeNavigation}
      onReady={reportRoute}
      onStateChange={(state) => {
        reportRoute();
        onStateChange(state);
      }}
    >
      {isWeb ? <WebWrapper>{tree}</WebWrapper> : tree}
    </NavigationContainer>
  );
});
