/** A screen to open once the user has signed in and the data has loaded. */
export type GuestDeeplink = { routeName: string; params?: Record<string, unknown> };
