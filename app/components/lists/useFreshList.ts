import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import type { PagedList } from "app/core/PagedList";

/** Loads a list, anew with each other `load`, and refreshes it where it is when the patient comes back to the screen. */
export const useFreshList = (list: Pick<PagedList<object, never>, "isReady" | "refresh">, load: () => unknown) => {
  const lastLoad = useRef<() => unknown>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (lastLoad.current === load && list.isReady) list.refresh();
      else load();
      lastLoad.current = load;
    }, [list, load]),
  );
};
