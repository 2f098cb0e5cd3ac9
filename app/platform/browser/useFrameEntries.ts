import { useLayoutEffect, useRef } from "react";
import { browserHistory } from "app/platform/browser/browserHistory";

/**
 * Each form that is sent in a frame adds to the history of the whole tab. Gives what has to run when the frame has loaded
 * a page.
 */
export const useFrameEntries = () => {
  const start = useRef<number>(undefined);
  // With the layout, and so before the browser is led to the next page.
  useLayoutEffect(
    () => () => {
      if (start.current !== undefined) browserHistory.leaveFrame(start.current);
    },
    [],
  );
  return () => {
    start.current ??= window.history.length;
  };
};
