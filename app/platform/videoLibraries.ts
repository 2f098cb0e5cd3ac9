/** Loaded when a visit begins, as most patients who open the app have none. */
export const loadChatLibrary = (_token: string) => import("@twilio/conversations");
