import type { InsideParams, Target } from "app/core/navigation/RouteParams";

/** A screen to open once the user has signed in and the data has loaded. */
export type GuestDeeplink = Target<"routeName", keyof InsideParams>;
