import { when } from "mobx";
import { useEffect, useLayoutEffect, useState } from "react";
import { useWindowDimensions } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import type { AppStore } from "app/AppStore";
import { Modals } from "app/components/modals/Modals";
import { DrawnLater } from "app/components/screen/DrawnLater";
import { lazyScreen } from "app/components/screen/lazyScreen";
import { appConfig } from "app/core/config/appConfig";
import { SHORT_LOADING_DELAY } from "app/core/constants";
import { useNavigationPersistence } from "app/core/navigation/useNavigationPersistence";
import { ErrorBoundary } from "app/ErrorBoundary";
import { AppNavigator } from "app/navigation/AppNavigator";
import { showApp } from "app/platform/startApp";
import { noticeTouch } from "app/platform/systemWindow";
import { initialWindowMetrics } from "app/platform/windowMetrics";
import { rootStore } from "app/rootStoreInstance";

const NAVIGATION_KEY = "navigationState";

type AppProps = { hideSplashScreen: () => void };

const InsideNavigator = lazyScreen(() => import("app/loadInside").then(({ loadInside }) => loadInside()));

/**
 * React answers a store's change at once and with all effects. As a state of its own, the first screen is shown before
 * them, so `App` must not observe any store.
 */
const useIsHydrated = (appStore: AppStore) => {
  const [isHydrated, setIsHydrated] = useState(appStore.isAppHydrated);
  useEffect(
    () =>
      when(
        () => appStore.isAppHydrated,
        () => setIsHydrated(true),
      ),
    [appStore],
  );
  return isHydrated;
};

/**
 * Shows nothing until what the device keeps has been read back, so nobody sees a sign-in form flash by, unless it is
 * known to be due.
 * Gestures, bottom sheets and other heavy parts bring their own roots, so that the first screen need not wait for them.
 */
export const App = ({ hideSplashScreen }: AppProps) => {
  const { appStore, authStore, layoutStore, notificationStore } = rootStore.stores;
  const { appDidMount, appWillUnmount } = appStore;
  const isAppHydrated = useIsHydrated(appStore);
  const [isFormDue] = useState(() => authStore.visitor === "known");
  const { setWindowWidth, setWindowHeight } = layoutStore;
  const { initialNavigationState, isRestored, onNavigationStateChange } = useNavigationPersistence(NAVIGATION_KEY);
  const { width, height } = useWindowDimensions();

  useEffect(() => {
    if (!isAppHydrated) return;
    appDidMount();
    return appWillUnmount;
  }, [isAppHydrated, appDidMount, appWillUnmount]);

  useEffect(() => notificationStore.messagingListener(), [notificationStore]);

  useLayoutEffect(() => setWindowWidth(width), [width, setWindowWidth]);
  useLayoutEffect(() => setWindowHeight(height), [height, setWindowHeight]);

  useEffect(() => {
    const timer = setTimeout(hideSplashScreen, SHORT_LOADING_DELAY);
    return () => clearTimeout(timer);
  }, [hideSplashScreen]);

  const isDrawn = isRestored && (isAppHydrated || isFormDue);
  // It runs after the effects of all screens, by which they learn to follow presses.
  useEffect(() => {
    if (isDrawn) showApp();
  }, [isDrawn]);

  if (!isDrawn) return null;

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} onTouchStart={noticeTouch}>
      <ErrorBoundary catchErrors={appConfig.catchErrors}>
        <AppNavigator
          InsideNavigator={InsideNavigator}
          initialState={initialNavigationState}
          onStateChange={onNavigationStateChange}
        />
        <DrawnLater>
          <Modals />
        </DrawnLater>
      </ErrorBoundary>
    </SafeAreaProvider>
  );
};
