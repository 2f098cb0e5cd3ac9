import { useCallback, useEffect, useRef } from "react";

/** Gives a function that tells an asynchronous step whether its screen is still shown. */
export const useIsMounted = () => {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
};
