import { useEffect, useRef } from "react";
import { getActiveRouteName, navigationRef } from "app/core/navigation/navigationService";
import { exitApp, onBackPress } from "app/platform/backButton";
import { isWeb } from "app/platform/flags";

/**
 * The hardware back button: goes back in the app while it can, and is left to the system on the first screen. A browser's
 * moves through the pages by itself.
 */
export const useBackButtonHandler = (canExit: (routeName: string) => boolean) => {
  const latestCanExit = useRef(canExit);
  useEffect(() => {
    latestCanExit.current = canExit;
  }, [canExit]);

  useEffect(() => {
    if (isWeb) return;
    const handlePress = () => {
      const state = navigationRef.isReady() && navigationRef.getRootState();
      if (!state) return false;
      if (latestCanExit.current(getActiveRouteName(state))) {
        exitApp();
        return true;
      }
      if (!navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    };
    return onBackPress(handlePress);
  }, []);
};
