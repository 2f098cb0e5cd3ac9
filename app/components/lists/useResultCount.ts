import { useEffect } from "react";
import { countForm } from "app/core/helpers/texts";
import { translate } from "app/core/translate";
import { announce } from "app/platform/announce";

/** In milliseconds. Longer than any search waits for the typing to pause, so that only its own answer is counted. */
const QUIET = 1000;

/**
 * Has screen readers say how many results a search has, once they stand and nobody types any more. Nothing is said of 0:
 * an empty list speaks for itself, and a search under way has no results yet.
 */
export const useResultCount = (count: number, typedText = "") => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each letter puts it off.
  useEffect(() => {
    if (count === 0) return;
    const timer = setTimeout(() => announce(`${count} ${translate(`search.results.${countForm(count)}`)}`), QUIET);
    return () => clearTimeout(timer);
  }, [count, typedText]);
};
