/*
 * Connects the stores to the running app: window sizes go into the layout store, messages get
 * their listener, and the navigator is drawn with the modals beside it. The effects run even while
 * nothing is drawn yet, so they don't wait for the stored state.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useWindowDimensions } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Modals } from "app/components/modals/Modals";
import { appConfig } from "app/core/config/appConfig";
import { NAVIGATION_PERSISTENCE_KEY, SHORT_LOADING_DELAY } from "app/core/constants";
import { ErrorBoundary } from "app/core/ErrorBoundary";
import { useNavigationPersistence } from "app/core/navigation/useNavigationPersistence";
import { useStores } from "app/core/useStores";
import { AppNavigator } from "app/navigation/AppNavigator";

type AppProps = { hideSplashScreen: () => void };

/**
 * Shows nothing until what the device keeps has been read back, so nobody sees a sign-in form flash by.
 * Gestures, bottom sheets and other heavy parts bring their own roots, so that the first screen need not wait for them.
 */
export const App = observer(function App({ hideSplashScreen }: AppProps) {
  const { appStore, layoutStore, notificationStore } = useStores().stores;
  const { appDidMount, appWillUnmount, isAppHydrated } = appStore;
  const { setWindowWidth, setWindowHeight } = layoutStore;
  const { initialNavigationState, isRestored, onNavigationStateChange } =
    useNavigationPersistence(NAVIGATION_PERSISTENCE_KEY);
  const { width, height } = useWindowDimensions();

  // If hydration ends after the first render, the first run's cleanup calls `appWillUnmount` just
  // before `appDidMount`, so it has to bear a call without a mount before it.
  useEffect(() => {
    if (isAppHydrated) appDidMount();
    return appWillUnmount;
  }, [isAppHydrated, appDidMount, appWillUnmount]);

  useEffect(() => notificationStore.messagingListener(), [notificationStore]);

  useEffect(() => setWindowWidth(width), [width, setWindowWidth]);
  useEffect(() => setWindowHeight(height), [height, setWindowHeight]);

  // The delay counts from the mount, not from the end of hydration. A new callback starts it
  // again.
  useEffect(() => {
    const timer = setTimeout(hideSplashScreen, SHORT_LOADING_DELAY);
    return () => clearTimeout(timer);
  }, [hideSplashScreen]);

  // Stays below every hook, as React needs the same hooks in each render.
  if (!isRestored || !isAppHydrated) return null;

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ErrorBoundary catchErrors={appConfig.catchErrors}>
        <AppNavigator initialState={initialNavigationState} onStateChange={onNavigationStateChange} />
        <Modals />
      </ErrorBoundary>
    </SafeAreaProvider>
  );
});
