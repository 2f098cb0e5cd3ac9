/** Marks a route that a message or a link has opened above what the patient was at, for as long as it is open. */
export const openedBesides = { isOpenedBesides: true };

/** Where in a stack begins what a message or a link has opened last, with all that has come of it. Else it is 0. */
export const findLastBeginning = (routes: readonly object[]) =>
  Math.max(
    routes.findLastIndex((route) => "isOpenedBesides" in route),
    0,
  );
