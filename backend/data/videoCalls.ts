/** Somebody has opened the room of a visit. */
export type VideoCall = { id: number; bookingId: number; status: "INCOMING" | "STARTED" | "FINISHED" };
