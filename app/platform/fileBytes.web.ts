export const readBytes: typeof import("./fileBytes").readBytes = async (uri) =>
  new Uint8Array(await (await fetch(uri)).arrayBuffer());
