import { useEffect, useRef } from "react";
import { useIsScreenSeen } from "app/components/screen/useIsScreenSeen";
import { announce } from "app/platform/announce";

/** Tells listeners what a choice has come to; others see it on the button below. Nothing is given while it isn't known. */
export const useSpokenCount = (count?: string) => {
  const isSeen = useIsScreenSeen();
  const last = useRef(count);
  useEffect(() => {
    if (count === undefined || count === last.current) return;
    last.current = count;
    if (isSeen) announce(count);
  }, [count, isSeen]);
};
