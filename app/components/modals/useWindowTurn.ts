import { createContext, useContext, useEffect, useState } from "react";
import { isIOS } from "app/platform/flags";

/** Those who are open or want to be, in their order; each entry opens its window. */
type Queue = (() => void)[];

/** A window inside another one stands in that one's own queue. */
export const WindowQueue = createContext<Queue>([]);

/** What a window takes to go. */
const CLOSING = 400;

/**
 * An iPhone refuses a window for good as long as another one is there, be it just closing. There, the next one waits,
 * so that an alert after a dialog gets through.
 */
export const useWindowTurn = (isWanted: boolean) => {
  const queue = useContext(WindowQueue);
  const [isFirst, setIsFirst] = useState(!isIOS);

  useEffect(() => {
    if (!isIOS || !isWanted) return;
    const open = () => setIsFirst(true);
    const leave = () => {
      queue.splice(queue.indexOf(open), 1);
      queue[0]?.();
    };
    queue.push(open);
    queue[0]();
    return () => {
      setIsFirst(false);
      if (queue[0] === open) setTimeout(leave, CLOSING);
      else leave();
    };
  }, [queue, isWanted]);

  return isWanted && isFirst;
};
