import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import type { PagedList } from "app/core/PagedList";
import { useStores } from "app/core/useStores";

/**
 * Loads a list, anew with each other `load` and each other account, which leaves it empty. When the patient comes back
 * to the screen, it is refreshed where it is.
 */
export const useFreshList = (list: Pick<PagedList<object, never>, "isReady" | "refresh">, load: () => unknown) => {
  const { chosenUserId } = useStores().stores.accountStore;
  const lastLoad = useRef<() => unknown>(undefined);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: each account has records of its own
    useCallback(() => {
      if (lastLoad.current === load && list.isReady) list.refresh();
      else load();
      lastLoad.current = load;
    }, [list, load, chosenUserId]),
  );
};
