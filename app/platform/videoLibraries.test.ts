import { randomUUID } from "node:crypto";

test("the chat's library runs on phones, whose engines have none of a browser's random numbers", async () => {
  Reflect.deleteProperty(globalThis, "crypto");
  Object.assign(globalThis.expo, { uuidv4: randomUUID });
  // A line to the service that stays silent.
  Object.assign(globalThis, { WebSocket: class {} });
  const { loadChatLibrary } = jest.requireActual<typeof import("./videoLibraries")>("./videoLibraries");
  const { Client } = await loadChatLibrary("");
  expect(() => new Client("token")).not.toThrow();
});
