import { useFocusEffect } from "@react-navigation/native";
import { compareStructural } from "mobx";
import { useCallback, useRef } from "react";
import type { PagedList } from "app/core/PagedList";
import { onAppStateChange } from "app/platform/appState";

/**
 * Loads a list, anew with each other `load`. When the patient comes back to the screen or to the list, or takes up the
 * phone again, it is refreshed where it is.
 */
export const useFreshList = (
  list: Pick<PagedList<object, object>, "isReady" | "question" | "refresh">,
  load: () => unknown,
) => {
  const last = useRef<{ load?: () => unknown; question?: object }>({});
  useFocusEffect(
    useCallback(() => {
      // The same screen may have been opened above, and have asked for others.
      const isOwn = last.current.load === load && compareStructural(last.current.question, list.question);
      if (isOwn && list.isReady) list.refresh();
      else load();
      last.current = { load, question: list.question };
      return onAppStateChange((state) => state === "active" && list.refresh());
    }, [list, load]),
  );
};
