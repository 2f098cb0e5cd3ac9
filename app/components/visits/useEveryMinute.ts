import { useEffect, useEffectEvent, useReducer } from "react";
import { backendNow } from "app/core/helpers/backendTime";

const MINUTE = 60_000;

/** Draws anew as the minutes pass: what can be done with a visit, and which day is called "jutro", depend on the time. */
export const useEveryMinute = (onMinute?: () => unknown) => {
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const passMinute = useEffectEvent(() => {
    onMinute?.();
    drawAnew();
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(
        () => {
          passMinute();
          wait();
        },
        MINUTE - (backendNow().getTime() % MINUTE),
      );
    };
    wait();
    return () => clearTimeout(timer);
  }, []);
};
