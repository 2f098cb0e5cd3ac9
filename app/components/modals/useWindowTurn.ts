import { when } from "mobx";
import { createContext, useCallback, useContext, useEffect, useReducer, useRef, useState } from "react";
import { isIOS } from "app/platform/flags";
import { beginOpening, isAppCovered } from "app/platform/systemWindow";

/** Those who have their turn or wait for it, in their order; each entry begins its turn. */
type Queue = (() => void)[];

/** A window inside another one stands in that one's own queue. */
export const WindowQueue = createContext<Queue>([]);

/** Longer than a window takes to go. One whose screen has gone can't tell. */
const CLOSING = 500;

/** Longer than a window takes to come. */
const OPENING = 2000;

const join = (queue: Queue, begin: () => void) => {
  queue.push(begin);
  if (queue.length === 1) begin();
};

const leave = (queue: Queue, begin: () => void) => {
  const place = queue.indexOf(begin);
  if (place === -1) return;
  queue.splice(place, 1);
  if (place === 0) queue[0]?.();
};

/**
 * An iPhone refuses a window for good as long as another one is there, be it just closing, and keeps one that closes
 * under another, unseen, above the whole app. There, each opens once the one before has gone, so that an alert after a
 * dialog gets through, and closes once nothing stands above it.
 */
export const useWindowTurn = (isWanted: boolean) => {
  const queue = useContext(WindowQueue);
  const [innerQueue] = useState<Queue>(() => []);
  const [state, setState] = useState<"closed" | "opening" | "shown">("closed");
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0);
  const endTurn = useRef(() => {});

  // biome-ignore lint/correctness/useExhaustiveDependencies: with each try it queues again
  useEffect(() => {
    if (!isIOS || !isWanted) return;
    const open = () => setState("opening");
    const close = () =>
      when(
        () => !isAppCovered(),
        () => {
          leave(innerQueue, close);
          setState("closed");
          endTurn.current = () => leave(queue, open);
          setTimeout(endTurn.current, CLOSING);
        },
      );
    join(queue, open);
    return () => {
      if (queue[0] === open) join(innerQueue, close);
      else leave(queue, open);
    };
  }, [queue, innerQueue, isWanted, tries]);

  const onDismiss = useCallback(() => endTurn.current(), []);
  const onShow = useCallback(() => setState((last) => (last === "opening" ? "shown" : last)), []);

  useEffect(() => {
    if (state !== "opening") return;
    const endOpening = beginOpening();
    // The queue doesn't know all that an iPhone may show above the app.
    const timer = setTimeout(() => {
      onShow();
      tryAgain();
    }, OPENING);
    return () => {
      clearTimeout(timer);
      endOpening();
    };
  }, [state, onShow]);

  const isCovered = isAppCovered() || innerQueue.length > 0;
  const isOpen = isIOS ? state !== "closed" && (isWanted || isCovered) : isWanted;
  return { isOpen, onShow, onDismiss, innerQueue };
};
