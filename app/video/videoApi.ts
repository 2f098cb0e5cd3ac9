import { api } from "app/api/api";
import { asIs, change, get, post } from "app/api/calls";
import type { CallStatus } from "app/video/callAndChat";

type Results<Data> = { results: Data };

/** Opens both the room and the chat of a visit. */
export type VideoCallToken = {
  accessToken?: string;
  /** The patient's own name in them. */
  identity: string;
  chatConversationSid: string;
};

const TOO_EARLY = "You can issue token 10 minutes before the start of the video call.";

/** `userId` is the patient of the visit, who may be a child of the signed-in person. */
export const videoApi = {
  createVideoCall: (bookingId: number, userId?: number) =>
    post(api.mainClient, "/VideoCall", { bookingId, userId }, ({ results }: Results<{ id: number }>) => results.id),

  getVideoCallDetails: (videoCallId: number, userId?: number) =>
    get(api.mainClient, "/VideoCall", ({ results }: Results<{ status?: CallStatus }>) => results, {
      videoCallId,
      userId,
    }),

  /** Gives the text for the patient who comes too early. */
  postVideoCallTokens: async (
    videoCallId: number,
    userId?: number,
  ): Promise<VideoCallToken | "video.waitingMessage"> => {
    const body = { videoCallId, userId };
    const outcome = await change.post(api.mainClient, "/VideoCall/token", body, asIs<VideoCallToken>);
    if (outcome.kind === "done") return outcome.data;
    const reason = outcome.kind === "refused" ? outcome.message : outcome.serverWords;
    if (reason === TOO_EARLY) return "video.waitingMessage";
    throw new Error(reason ?? "There is no token");
  },
};
