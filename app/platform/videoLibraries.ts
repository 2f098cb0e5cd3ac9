import { uuid } from "expo";

export type ChatLibrary = Pick<typeof import("@twilio/conversations"), "Client">;

/** The library numbers its messages as a browser would, and phones' engines can't. */
const addRandomNumbers = () => {
  globalThis.crypto ??= { randomUUID: uuid.v4 } as Crypto;
};

/** Loaded when a visit begins: most patients who open the app have none. */
export const loadChatLibrary = (_token: string): Promise<ChatLibrary> => {
  addRandomNumbers();
  return import("@twilio/conversations");
};
