import { when } from "mobx";
import { Client } from "app/platform/simulated/chatLibrary";
import { findConversation } from "app/platform/simulated/SimulatedConversation";
import { VideoCallStatus } from "app/video/callAndChat";
import { startVideoTests } from "app/video/testing";

const app = startVideoTests();

const toTrack = (participant: string, track: string) => ({
  participant: { sid: participant },
  track: { trackSid: track },
});
const doctorsPicture = toTrack("doctor", "camera");

test("a visit goes from the first press to its end, and leaves nothing on", async () => {
  const { video, room, start } = app.openVisit();
  await start();
  expect(room.connect).toHaveBeenCalledWith(expect.stringContaining("local-visit"));
  expect(video.isConnectedAndNotAlone).toBe(false);
  video.onParticipantAddedVideoTrack(doctorsPicture);
  expect(video.isConnectedAndNotAlone).toBe(true);
  await video.onMuteButtonPress();
  expect(video.audioEnabled).toBe(false);

  await video.onEndButtonPress();
  expect(video).toMatchObject({ status: VideoCallStatus.ENDED, audioEnabled: true, videoTracks: [], chatClient: null });
  expect(app.stores.appStore).toMatchObject({ appLoading: false, videoCallLoading: false, chatLoading: false });
});

test("hanging up closes the chat, and doesn't wait for one that won't close", async () => {
  const shutdown = jest.spyOn(Client.prototype, "shutdown").mockReturnValueOnce(new Promise(() => {}));
  const { video, room, start } = app.openVisit();
  const { appStore } = app.stores;
  // A phone reports only later that the room has been left.
  room.disconnect.mockImplementation(() => {});
  await start();
  await when(() => appStore.chatLoading);
  await video.onEndButtonPress();
  expect(shutdown).toHaveBeenCalledTimes(1);
  expect([video.status, appStore.appLoading, appStore.chatLoading]).toEqual(["DISCONNECTED", false, false]);
});

test("a child's visit is joined in the child's name", async () => {
  Object.assign(app.findVisit(), { person: { id: 10402 } });
  const { video, start } = app.openVisit();
  await start();
  expect(video.userChatName).toBe("Zofia Kowalska");
});

const TOO_EARLY = {
  status: 400,
  body: { message: "You can issue token 10 minutes before the start of the video call." },
};

test.each([
  ["too early", "POST", "/VideoCall/token", TOO_EARLY, "Połączenie z rozmową wideo będzie dostępne 10 minut"],
  [
    "too early, by a failing server",
    "POST",
    "/VideoCall/token",
    { ...TOO_EARLY, status: 500 },
    "Połączenie z rozmową wideo będzie dostępne 10 minut",
  ],
  ["over", "GET", "/VideoCall", { body: { results: { status: "FINISHED" } } }, "Wideokonsultacja zakończona"],
  ["not registered", "POST", "/VideoCall", { status: 500 }, "Nie można rozpocząć"],
  ["without details", "GET", "/VideoCall", { body: {} }, "Nie można rozpocząć"],
  ["without a token", "POST", "/VideoCall/token", { body: { results: { accessToken: "x" } } }, "Nie można rozpocząć"],
])("says why a visit can't be joined, and lets it be tried again: %s", async (_, method, path, answer, words) => {
  app.backend.faults.add({ method, path, times: 1, ...answer });
  const { video, room, start } = app.openVisit();
  await start();
  expect(app.shownAlert()).toContain(words);
  expect(room.connect).not.toHaveBeenCalled();
  expect(video).toMatchObject({ status: VideoCallStatus.DISCONNECTED, chatClient: null });
  expect(app.stores.appStore.videoCallLoading).toBe(false);

  await start();
  expect(video.status).toBe(VideoCallStatus.CONNECTED);
});

test.each([
  ["let in", {}],
  ["refused", { status: 500 }],
])("a screen that has gone joins no room and says nothing any more: %s", async (_, answer) => {
  app.backend.faults.add({ path: "/VideoCall/token", delayMs: 100, afterwards: true, ...answer });
  const { video, room, start } = app.openVisit();
  const starting = start();
  await video.leave();
  await starting;
  await start();
  expect(room.connect).not.toHaveBeenCalled();
  expect([app.shownAlert(), app.stores.appStore.videoCallLoading]).toEqual([undefined, false]);
});

test("whoever has left a visit hears of no fault of its room", async () => {
  const { video, room, start, breakOff } = app.openVisit();
  room.connect.mockImplementation(() => {});
  await start();
  const breaking = breakOff();
  await video.leave();
  await breaking;
  video.onRoomDidFailToConnect();
  expect(app.shownAlert()).toBeUndefined();
});

const TRY_AGAIN = "Nie można rozpocząć wideokonsultacji. Spróbuj ponownie";

test.each([
  ["goes on", "STARTED", true, VideoCallStatus.DISCONNECTED, TRY_AGAIN],
  ["is over", "FINISHED", true, VideoCallStatus.ENDED, undefined],
  ["may go on, as nobody answers", "FINISHED", false, VideoCallStatus.DISCONNECTED, TRY_AGAIN],
])("a broken connection leads back to a visit that %s", async (_, callStatus, isAnswered, status, alert) => {
  const { video, room, start, breakOff } = app.openVisit();
  await start();
  video.onParticipantAddedVideoTrack(doctorsPicture);
  app.backend.data.videoCalls[0].status = callStatus as "STARTED";
  if (!isAnswered) app.backend.faults.add({ path: "/VideoCall", cut: true });
  await breakOff();
  expect(video).toMatchObject({ status, videoTracks: [], chatClient: null });
  // Phones leave the camera on by themselves.
  expect(room.disconnect).toHaveBeenCalled();
  expect(app.shownAlert()).toBe(alert);
});

test("a room that can't be joined says so, unless the patient has hung up", async () => {
  const { video, room, start } = app.openVisit();
  room.connect.mockImplementation(() => {});
  await start();
  video.onRoomDidFailToConnect();
  expect([video.status, app.shownAlert()]).toEqual([VideoCallStatus.DISCONNECTED, expect.stringContaining("Spróbuj")]);
  expect(room.disconnect).toHaveBeenCalled();

  app.pressAlertButton();
  await start();
  await video.onEndButtonPress();
  video.onRoomDidFailToConnect();
  expect([video.status, app.shownAlert()]).toEqual([VideoCallStatus.DISCONNECTED, undefined]);
});

test("a switch shows what has come about, not what was asked for", async () => {
  const { video, room, start } = app.openVisit();
  await start();
  room.setLocalAudioEnabled.mockResolvedValueOnce(true);
  await video.onMuteButtonPress();
  room.setLocalVideoEnabled.mockRejectedValueOnce(new Error("Busy"));
  await video.onVideoButtonPress();
  expect(video).toMatchObject({ audioEnabled: true, videoEnabled: true });
});

test.each([
  ["the doctor, alone in the room", 1, "the doctor", true],
  ["one of two others", 2, "the doctor", false],
  ["the patient, on another device", 2, "Anna Kowalska", true],
])("the visit ends when somebody leaves the chat: %s", async (_, others, identity, isOver) => {
  const { video, start } = app.openVisit();
  await start();
  for (let number = 0; number < others; number++) video.onParticipantAddedVideoTrack(toTrack(`${number}`, "camera"));
  await when(() => video.chatConversation !== null);
  const chat = findConversation(video.chatConversationSID);
  await chat.add(identity);
  chat.remove(identity);
  expect(video.status).toBe(isOver ? VideoCallStatus.ENDED : VideoCallStatus.CONNECTED);
});
