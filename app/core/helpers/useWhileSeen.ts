import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { REFRESH_INTERVAL } from "app/core/constants";
import { onAppStateChange } from "app/platform/appState";

/** For what others can change while the patient looks at it: asks again each minute, and on the way back to the app. */
export const useWhileSeen = (refresh: () => unknown) => {
  const ask = useEffectEvent(refresh);
  useFocusEffect(
    useCallback(() => {
      const timer = setInterval(() => ask(), REFRESH_INTERVAL);
      const stopListening = onAppStateChange((state) => state === "active" && ask());
      return () => {
        clearInterval(timer);
        stopListening();
      };
    }, []),
  );
};
