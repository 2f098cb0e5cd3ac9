import { waitFor } from "@testing-library/react-native";
import { when } from "mobx";
import { fetchAsBase64 } from "app/platform/files";
import type { PickedAsset } from "app/platform/pickedMedia";
import { readFile } from "app/platform/readFile";
import { Client } from "app/platform/simulated/chatLibrary";
import type { Emitter } from "app/platform/simulated/Emitter";
import { findConversation } from "app/platform/simulated/SimulatedConversation";
import { showSystemAlert } from "app/platform/systemAlert";
import { type ChatMessage, insertByDate } from "app/video/ChatMessage";
import { ChatMessageStatus, ChatStatus } from "app/video/callAndChat";
import { startVideoTests } from "app/video/testing";
import type { VideoLocalStore } from "app/video/VideoLocalStore";

jest.mock("app/platform/files", () => ({ ...jest.requireActual("app/platform/files"), fetchAsBase64: jest.fn() }));
jest.mock("app/platform/readFile", () => ({ readFile: jest.fn(async () => "content") }));
jest.mock("app/platform/systemAlert", () => ({ showSystemAlert: jest.fn() }));

const DOCTOR = "lek. Jan Nowak";
const PDF = "application/pdf";
const { FAILED, SENT } = ChatMessageStatus;

const app = startVideoTests();
beforeEach(() => {
  jest.mocked(showSystemAlert).mockClear();
});

const openChat = async () => {
  const { video, room, start, breakOff } = app.openVisit();
  const join = async () => {
    await start();
    await when(() => video.chatConversation !== null && !app.stores.appStore.chatLoading);
  };
  await join();
  const conversation = findConversation(video.chatConversationSID);
  return {
    video,
    conversation,
    rejoin: async () => {
      await breakOff();
      await join();
    },
    end: async () => room.disconnect(),
    hear: (body: string) => conversation.write(DOCTOR, { body }),
    /** Without the notes of who came and went. */
    written: () => video.chatMessages.filter(({ index }) => index >= 0).map(({ message }) => message),
    own: () => video.chatMessages.filter(({ authorType }) => authorType === "USER"),
  };
};

const pick = (...sizes: number[]): PickedAsset[] =>
  sizes.map((size, index) => ({ name: `${index + 1}.pdf`, size, uri: "file:///1", mimeType: PDF }));

test("an own message stands once, from its sending on, in front of older ones", async () => {
  const { video, hear, written, own } = await openChat();
  hear("Dzień dobry");
  await when(() => written().length === 1);
  const sending = video.sendChatMessage("Boli mnie gardło");
  expect(own()).toMatchObject([{ status: ChatMessageStatus.SENDING }]);
  await sending;
  await when(() => own()[0].status === SENT);
  expect(written()).toEqual(["Boli mnie gardło", "Dzień dobry"]);
});

test.each([
  ["message", undefined, (video: VideoLocalStore) => video.sendChatMessage("Boli")],
  ["picture", "image/png", (video: VideoLocalStore) => video.uploadImages({ canceled: false, assets: pick(4) })],
  ["document", PDF, (video: VideoLocalStore) => video.uploadDocument({ canceled: false, assets: pick(4) })],
])("a lost %s is marked, and sent once however often it is pressed", async (_, mediaType, send) => {
  const { video, conversation, own } = await openChat();
  const write = jest.spyOn(conversation, "write").mockImplementationOnce(() => {
    throw new Error("No connection");
  });
  await send(video);
  const [lost] = own();
  expect(lost.status).toBe(FAILED);
  await Promise.all([video.resendChatMessage(lost), video.resendChatMessage(lost)]);
  await when(() => own()[0].status === SENT);
  expect(own()).toMatchObject([{ media: { mediaType, ...(mediaType === PDF && { mediaFileName: "1.pdf" }) } }]);
  expect(write).toHaveBeenCalledTimes(2);
});

test("each message of the doctor is heard, even one that repeats the last", async () => {
  const { video, hear, written } = await openChat();
  hear("Rozumiem");
  await when(() => written().length === 1);
  const first = video.lastHeard;
  expect(first).toMatch(/: Rozumiem\s?$/);
  hear("Rozumiem");
  await when(() => written().length === 2);
  expect(video.lastHeard).not.toBe(first);
  const last = video.lastHeard;
  await video.sendChatMessage("Dziękuję");
  expect(video.lastHeard).toBe(last);
});

test("the doctor's messages count as unread until the chat is opened", async () => {
  const { video, conversation, hear, written } = await openChat();
  const markRead = jest.spyOn(conversation, "setAllMessagesRead");
  hear("Dzień dobry");
  hear("Słyszymy się?");
  await video.sendChatMessage("Tak");
  await when(() => written().length === 3);
  expect(video.unreadMessagesCount).toBe(2);
  video.setChatEnabled(true);
  expect(video.unreadMessagesCount).toBe(0);
  expect(markRead).toHaveBeenCalled();
  hear("Świetnie");
  await when(() => written().length === 4);
  expect(video.unreadMessagesCount).toBe(0);
});

test("after a new start older messages come page by page, each once and newest first", async () => {
  const { video, conversation, hear, written, rejoin } = await openChat();
  const numbers = Array.from({ length: 20 }, (_, index) => `${index}`);
  for (const number of numbers) hear(number);
  await when(() => written().length === 20);

  await rejoin();
  expect(await conversation.getParticipants()).toMatchObject([{ identity: "Anna Kowalska" }]);
  const newestFirst = numbers.toReversed();
  expect(written()).toEqual(newestFirst.slice(0, 15));
  await video.getPrevMessagePage();
  expect(written()).toEqual(newestFirst);
  hear("20");
  await when(() => written().length > 20);
  expect(written()).toEqual(["20", ...newestFirst]);
});

test("a phone whose clock is slow loses no message, and shows none twice", () => {
  const at = (minute: number) => ({ index: 0, date: new Date(2026, 0, 1, 12, minute) }) as ChatMessage;
  const [lost, newest, older, oldest] = [at(0), at(9), at(8), at(7)];
  expect(insertByDate([lost, newest, older], oldest)).toEqual([lost, newest, older, oldest]);
});

test("a chat that closes late leaves the state of the next one alone", async () => {
  const shutdown = jest.spyOn(Client.prototype, "shutdown").mockResolvedValueOnce(undefined);
  const { video, rejoin } = await openChat();
  await rejoin();
  const [oldClient] = shutdown.mock.contexts as unknown as Emitter[];
  oldClient.emit("connectionStateChanged", "disconnected");
  expect(video.chatStatus).toBe(ChatStatus.CONNECTED);
});

test("what belongs to another conversation stays out", async () => {
  const { video, conversation, hear, written } = await openChat();
  conversation.emit("messageAdded", {
    conversation: { sid: "other" },
    index: 7,
    sid: "x",
    author: DOCTOR,
    body: "Inny",
  });
  conversation.emit("participantLeft", { conversation: { sid: "other" }, identity: DOCTOR });
  hear("Dzień dobry");
  await when(() => written().length > 0);
  expect([written(), video.status]).toEqual([["Dzień dobry"], "CONNECTED"]);
});

test("of several pictures those before one that is too large are sent", async () => {
  const { video, own } = await openChat();
  const assets = pick(10_000_000, 5, 10_000_001, 5).map((file) => ({ ...file, mimeType: "image/png" }));
  await video.uploadImages({ canceled: false, assets });
  expect(own().map(({ media }) => media?.mediaFileName)).toEqual(["2.pdf", "1.pdf"]);
  expect(showSystemAlert).toHaveBeenCalledWith("Zbyt duży plik, maks. rozmiar pliku wynosi 10 MB.");
});

test.each([
  ["a text file", { mimeType: "text/plain" }, "Nieobsługiwany typ pliku"],
  ["too large", { size: 10_000_001 }, "Zbyt duży plik, maks. rozmiar pliku wynosi 10 MB."],
])("refuses a document: %s", async (_, change, words) => {
  const { video, own } = await openChat();
  await video.uploadDocument({ canceled: false, assets: [{ ...pick(4)[0], ...change }] });
  expect(own()).toEqual([]);
  expect(showSystemAlert).toHaveBeenCalledWith(words);
});

const received = { url: "blob:first", fileId: "Zalecenia", b64Content: "" };
const usedAddress = () => jest.mocked(fetchAsBase64).mock.lastCall?.[0];

test.each([
  [
    "opens",
    PDF,
    (video: VideoLocalStore) => {
      video.openDocument({ ...received, mediaType: PDF });
      return () => video.selectedDocument?.url;
    },
  ],
  [
    "is saved",
    PDF,
    (video: VideoLocalStore) => {
      video.saveFile({ ...received, mediaType: PDF });
      return usedAddress;
    },
  ],
  [
    "opens in the gallery",
    "image/png",
    (video: VideoLocalStore) => {
      video.openImage(0);
      return () => video.selectedImageUrl;
    },
  ],
])("a received file %s by a new address once the first one may have expired", async (_, contentType, use) => {
  URL.createObjectURL = jest.fn().mockReturnValueOnce("blob:first").mockReturnValue("blob:second");
  const { video, conversation, written } = await openChat();
  conversation.write(DOCTOR, { file: { contentType, filename: "Zalecenia", media: "" } });
  await when(() => written().length > 0);
  const getFirst = use(video);
  await waitFor(() => expect(getFirst()).toBe("blob:first"));
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + 3 * 60_000);
  const getSecond = use(video);
  await waitFor(() => expect(getSecond()).toBe("blob:second"));
  clock.mockRestore();
});

test("a file that can't be read isn't sent without its content", async () => {
  const { video, own } = await openChat();
  jest.mocked(readFile).mockRejectedValueOnce(new Error("Gone"));
  await video.uploadDocument({ canceled: false, assets: pick(4) });
  expect(own()).toEqual([]);
});

test("a picture that the patient looks at stays when the doctor ends the visit", async () => {
  URL.createObjectURL = jest.fn().mockReturnValue("blob:picture");
  const { video, conversation, written, end } = await openChat();
  conversation.write(DOCTOR, { file: { contentType: "image/png", filename: "wysypka.png", media: "" } });
  await when(() => written().length > 0);
  video.openImage(video.chatMessages[0].index);
  await end();
  expect([video.status, video.selectedImageUrl]).toEqual(["ENDED", "blob:picture"]);
});
