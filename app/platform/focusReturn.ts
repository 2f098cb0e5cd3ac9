/** A phone returns to where it was by itself. */
export {};
