export type ChatLibrary = Pick<typeof import("@twilio/conversations"), "Client">;

/** Loaded when a visit begins: most patients who open the app have none. */
export const loadChatLibrary = (_token: string): Promise<ChatLibrary> => import("@twilio/conversations");
