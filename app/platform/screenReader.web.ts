/** Browsers don't tell. */
export const useScreenReader: typeof import("./screenReader").useScreenReader = () => false;
