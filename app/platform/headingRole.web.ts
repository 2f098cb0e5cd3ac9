/** There it is a button inside a heading. */
export const pressedHeadingRole: typeof import("./headingRole").pressedHeadingRole = "button";
