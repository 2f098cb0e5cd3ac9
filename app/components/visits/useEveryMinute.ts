import { useEffect, useReducer } from "react";
import { backendNow } from "app/core/helpers/backendTime";

const MINUTE = 60_000;

/** Draws anew as the minutes pass: what can be done with a visit depends on the time. */
export const useEveryMinute = () => {
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(
        () => {
          drawAnew();
          wait();
        },
        MINUTE - (backendNow().getTime() % MINUTE),
      );
    };
    wait();
    return () => clearTimeout(timer);
  }, []);
};
