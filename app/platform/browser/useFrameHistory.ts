import { useEffect, useRef } from "react";
import { delay } from "app/core/helpers/timing";

/** A browser takes a moment for a step back, and doesn't tell of one that ends within a frame. */
const STEP = 200;

/** The same for all entries that only a frame has added. */
const getPlace = () => window.history.state?.id;

/**
 * Each form that is sent in a frame adds to the history of the whole tab. Once the frame is gone, the steps back of the
 * app and of the patient would end there one by one. Gives what has to run when the frame has loaded a page.
 */
export const useFrameHistory = () => {
  const start = useRef<{ place: unknown; length: number }>(undefined);
  useEffect(
    () => () => {
      const skipEntries = async ({ place, length }: NonNullable<typeof start.current>) => {
        for (let added = window.history.length - length; added > 0 && getPlace() === place; added -= 1) {
          await delay(STEP);
          if (getPlace() === place) window.history.back();
        }
      };
      if (start.current) skipEntries(start.current);
    },
    [],
  );
  return () => {
    start.current ??= { place: getPlace(), length: window.history.length };
  };
};
