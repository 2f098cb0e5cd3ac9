import type { ChatLibrary } from "./videoLibraries";

export type VideoLibrary = Pick<typeof import("twilio-video"), "connect" | "createLocalTracks">;

/** The local backend's tokens open a room that is simulated in this very page. Releases are built without it. */
const isSimulated = (token: string) => token.startsWith("local-visit/");

export const loadChatLibrary = (token: string): Promise<ChatLibrary> =>
  isSimulated(token) ? import("app/platform/simulated/chatLibrary") : import("@twilio/conversations");

export const loadVideoLibrary = (token: string): Promise<VideoLibrary> =>
  isSimulated(token) ? import("app/platform/simulated/videoLibrary") : import("twilio-video");

/** For when a visit is opened, so that its first press needn't wait for them. A failure shows at that press. */
export const fetchLibraries = () =>
  Promise.all([import("twilio-video"), import("@twilio/conversations")]).catch(() => undefined);
