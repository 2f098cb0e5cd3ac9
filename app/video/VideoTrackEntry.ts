import type { TrackReport } from "app/platform/videoRoomTypes";

/** A picture that somebody else in the room sends. */
export type VideoTrackEntry = { participantSid: string; videoTrackSid: string; participantProps: TrackReport };
