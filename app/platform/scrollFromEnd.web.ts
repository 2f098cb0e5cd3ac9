type Variant = typeof import("./scrollFromEnd");

/** Browsers then count from the end, and keep what is seen in its place when something comes above it. */
export const scrollFromEnd: Variant["scrollFromEnd"] = { flexDirection: "column-reverse" };

export const getRoomBelow: Variant["getRoomBelow"] = ({ contentOffset }) => -contentOffset.y;
