import { useEffect } from "react";
import { useStores } from "app/core/useStores";

/** Loads what a screen shows of the chosen account, and anew for each other account or `occasion`. */
export const useAccountLoad = (load: () => unknown, occasion?: unknown) => {
  const { chosenUserId } = useStores().stores.accountStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has records of its own
  useEffect(() => {
    load();
  }, [load, chosenUserId, occasion]);
};
