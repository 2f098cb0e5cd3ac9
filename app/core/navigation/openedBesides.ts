export type Marked = { name: string; besides?: object };

/**
 * Marks a route that a message or a link has opened above what the patient was at, for as long as it is open. The mark's
 * own identity tells what is begun from there on from all else.
 */
export const markBesides = () => ({ besides: {} });

/** Where in a stack begins what a message or a link has opened last, with all that has come of it. Else it is 0. */
export const findLastBeginning = (routes: readonly Marked[]) =>
  Math.max(
    routes.findLastIndex(({ besides }) => besides),
    0,
  );
