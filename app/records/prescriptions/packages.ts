/** What doctors usually prescribe at once, and what an order starts from. */
export const USUAL_PACKAGES = 3;
export const MOST_PACKAGES = 10;

export const atLeastUsual = (lag = 0) => Math.max(lag, USUAL_PACKAGES);
