import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { ListViewToken } from "react-native";

/**
 * A list tells only once that its end is near, be it while nothing can be asked for, and not at all when its last rows
 * are drawn after the last scroll. So who has the last row in view also gets the next page, as soon as there is one.
 * Answers the list's `onViewableItemsChanged`.
 */
export const useSeenEnd = (items: readonly unknown[], askForMore?: () => unknown) => {
  /** How many items there were when the last of them was in view. */
  const seenCount = useRef(0);
  const askIfSeen = useEffectEvent(() => {
    if (seenCount.current >= items.length) askForMore?.();
  });
  const look = useEffectEvent((visible: ListViewToken[]) => {
    seenCount.current = visible.some(({ item }) => item === items.at(-1)) ? items.length : 0;
    askIfSeen();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other items, or another page to ask for
  useEffect(() => askIfSeen(), [items, askForMore]);

  // Lists don't take another one later.
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: { viewableItems: ListViewToken[] }) => {
    look(viewableItems);
  });
  return onViewableItemsChanged;
};
