import { useCallback, useEffect, useRef, useState } from "react";
import { isStrayTap } from "app/components/buttons/doubleTap";
import { consoleDev } from "app/core/helpers/consoleDev";

const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === "function";

/**
 * While the work of one press is under way, further presses start nothing, so that a double tap never books, pays
 * or orders twice, nor presses what comes next. The handler tells how long its work takes by returning a promise.
 */
export const usePressOnce = (onPress?: ((event: never) => unknown) | null) => {
  const isBusy = useRef(false);
  const isMounted = useRef(true);
  const [isWorking, setIsWorking] = useState(false);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const press = useCallback(
    (event?: unknown) => {
      if (isStrayTap(event, isBusy) || isBusy.current) return;
      const work = onPress?.(event as never);
      if (!isPromise(work)) return;
      const end = () => {
        isBusy.current = false;
        if (isMounted.current) setIsWorking(false);
      };
      isBusy.current = true;
      setIsWorking(true);
      work.then(end, (error) => {
        consoleDev("A press's work failed", error);
        end();
      });
    },
    [onPress],
  );

  return { press: onPress ? press : undefined, isWorking };
};
