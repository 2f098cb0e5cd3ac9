import { NavigationContainer, type NavigationState } from "@react-navigation/native";
import type { ReactNode } from "react";
import { attachScreens, navigationRef } from "app/core/navigation/navigationService";
import { themeNavigation } from "app/core/theme/themeNavigation";
import { useStores } from "app/core/useStores";
import type { Linking } from "app/navigation/navigationDeeplinkConfig";
import { type PageRoute, usePageHistory } from "app/navigation/web/usePageHistory";
import { WebWrapper } from "app/navigation/web/WebWrapper";
import { isWeb } from "app/platform/flags";

/** What survives from one start to the next. */
export type ScreenStateProps = { initialState?: NavigationState; onStateChange: (state?: NavigationState) => void };

type ScreenContainerProps = ScreenStateProps & {
  linking: Linking;
  /** What the browser's back and forward buttons can open again. */
  findRoute?: (address: string) => PageRoute | undefined;
  children: ReactNode;
};

export const ScreenContainer = ({
  linking,
  findRoute,
  children,
  initialState,
  onStateChange,
}: ScreenContainerProps) => {
  const { appStore } = useStores().stores;
  const pageHistory = usePageHistory(linking, findRoute);
  const reportRoute = () => {
    if (!isWeb) return;
    // The page frame shows itself by it.
    appStore.setCurrentRouteName(navigationRef.getCurrentRoute()?.name ?? "");
    pageHistory.follow();
  };
  return (
    <NavigationContainer
      ref={attachScreens}
      initialState={initialState ?? pageHistory.firstState}
      linking={isWeb ? undefined : linking}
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
