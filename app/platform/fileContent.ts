/** A file's content stands in it as base64 text or under an address. */
export type FileToSave = { name: string; mimeType?: string; base64?: string; url?: string };
export type RawRequest = { method?: "GET" | "POST"; headers?: Record<string, string>; body?: string };

const DATA_ADDRESS = /^data:[^,]*;base64,/;

/** Names come from outside, and no name may lead out of its folder. */
export const toPlainFileName = (name: string) => name.replace(/[/\\:\p{Cc}]/gu, "_").replace(/^\.+/, "_");

/** The base64 text of a data address; undefined for every other address. */
export const getDataContent = (address = "") =>
  DATA_ADDRESS.test(address) ? address.slice(address.indexOf(",") + 1) : undefined;
