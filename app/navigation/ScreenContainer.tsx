import { NavigationContainer, type NavigationState } from "@react-navigation/native";
import type { ReactNode } from "react";
import { navigationRef } from "app/core/navigation/navigationService";
import { themeNavigation } from "app/core/theme/themeNavigation";
import { useStores } from "app/core/useStores";
import type { Linking } from "app/navigation/navigationDeeplinkConfig";
import { WebWrapper } from "app/navigation/web/WebWrapper";
import { isWeb } from "app/platform/flags";

/** What survives from one start to the next. */
export type ScreenStateProps = { initialState?: NavigationState; onStateChange: (state?: NavigationState) => void };

type ScreenContainerProps = ScreenStateProps & { linking: Linking; children: ReactNode };

export const ScreenContainer = ({ linking, children, initialState, onStateChange }: ScreenContainerProps) => {
  const { appStore } = useStores().stores;
  /** The page frame shows itself by it. */
  const reportRoute = () => {
    if (isWeb) appStore.setCurrentRouteName(navigationRef.getCurrentRoute()?.name ?? "");
  };
  return (
    <NavigationContainer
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
      {isWeb ? <WebWrapper>{children}</WebWrapper> : children}
    </NavigationContainer>
  );
};
