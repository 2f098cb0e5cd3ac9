import type { Booking } from "app/core/entities/booking";
import { startSessionTests } from "app/session/testing";
import { VideoLocalStore } from "app/video/VideoLocalStore";

/** A signed-in patient with a video visit that begins in some minutes, for tests. */
export const startVideoTests = () => {
  const app = startSessionTests();
  let callId = 30_000;
  let opened: VideoLocalStore | undefined;
  beforeEach(async () => {
    await app.signIn();
    // Else the next test would find this one's chat.
    app.backend.data.nextId = callId++;
  });
  // A chat goes on by itself.
  afterEach(() => opened?.leave());

  const findVisit = () =>
    app.backend.data.bookings.find(
      ({ services: [service] }) => service?.serviceGroup === "VideoCall",
    ) as unknown as Booking;

  /** A screen's store with a room that is joined and left at once. */
  const openVisit = () => {
    const video = new VideoLocalStore(app.rootStore).build();
    opened = video;
    let isJoined = false;
    const room = {
      connect: jest.fn(() => {
        isJoined = true;
        video.onRoomDidConnect();
      }),
      disconnect: jest.fn(() => {
        const wasJoined = isJoined;
        isJoined = false;
        if (wasJoined) video.onRoomDidDisconnect({});
      }),
      flipCamera: jest.fn(),
      setLocalAudioEnabled: jest.fn(async (isEnabled: boolean) => isEnabled),
      setLocalVideoEnabled: jest.fn(async (isEnabled: boolean) => isEnabled),
    };
    video.twilioRef.current = room;
    return {
      video,
      room,
      start: () => video.startVideoCall(findVisit()),
      /** The connection breaks. */
      breakOff: async () => {
        isJoined = false;
        await video.onRoomDidDisconnect({ error: "Signaling connection disconnected" });
      },
    };
  };

  return { ...app, openVisit, findVisit };
};
