import type { NavigationState } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { appConfig } from "app/core/config/appConfig";
import { MMKVLoad, MMKVSave } from "app/core/helpers/deviceStorage";
import { storageOpened } from "app/platform/storage";

const restores = ["always", "prod"].includes(appConfig.persistNavigation);

// One-time tokens of mailed links: whoever reads the saved state must not be able to set a password with them.
// A screen that a link has opened also keeps the link's whole path.
// Parameters also hold patients' records, which stay out of the plain storage unless the next start needs them.
const SECRET_MEMBERS = restores ? ["resetToken", "verifyToken", "path"] : ["params", "path"];

const withoutSecrets = (state: NavigationState) =>
  JSON.parse(JSON.stringify(state, (name, value) => (SECRET_MEMBERS.includes(name) ? undefined : value)));

export const useNavigationPersistence = (storageKey: string) => {
  const [initialNavigationState, setInitialNavigationState] = useState<NavigationState>();
  const [isRestored, setIsRestored] = useState(!restores);

  useEffect(() => {
    if (isRestored) return;
    const restore = async () => {
      try {
        await storageOpened;
        const state = MMKVLoad<NavigationState>(storageKey, "object");
        if (state) setInitialNavigationState(state);
      } finally {
        setIsRestored(true);
      }
    };
    restore();
  }, [isRestored, storageKey]);

  // Always the same, so that the screens needn't be drawn anew whenever the window or the keyboard moves.
  const onNavigationStateChange = useCallback(
    (state?: NavigationState) => {
      if (state) MMKVSave(storageKey, withoutSecrets(state));
    },
    [storageKey],
  );

  return { initialNavigationState, isRestored, onNavigationStateChange };
};
