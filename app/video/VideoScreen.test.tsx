import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { launchImageLibraryAsync } from "expo-image-picker";
import { delay } from "app/core/helpers/timing";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { onBackPress } from "app/platform/backButton";
import * as flags from "app/platform/flags";
import { keepAwake } from "app/platform/keepAwake";
import { openAppSettings, requestLiveCamera, requestLiveMicrophone } from "app/platform/permissions";
import { openSystemWindow } from "app/platform/simulated/iPhoneWindows";
import { findConversation } from "app/platform/simulated/SimulatedConversation";
import { videoScreens } from "app/video/screens";
import { startVideoTests } from "app/video/testing";

type Reports = import("app/platform/videoRoomTypes").VideoRoomProps;

/** The room as the device's library has it, which reports back only later. */
const mockRoom = { join: jest.fn(), leave: jest.fn(), flip: jest.fn(), reports: {} as Reports };
jest.mock("@twilio/video-react-native-sdk", () => ({
  TwilioVideo: ({ ref, ...reports }: Reports) => {
    mockRoom.reports = reports;
    const view = {
      connect: mockRoom.join,
      disconnect: mockRoom.leave,
      flipCamera: mockRoom.flip,
      setLocalAudioEnabled: async (isEnabled: boolean) => isEnabled,
      setLocalVideoEnabled: async (isEnabled: boolean) => isEnabled,
    };
    require("react").useImperativeHandle(ref, () => view);
    return null;
  },
  TwilioVideoLocalView: "OwnVideo",
  TwilioVideoParticipantView: "ParticipantVideo",
}));
jest.mock("app/platform/permissions", () => ({
  requestLiveCamera: jest.fn(),
  requestLiveMicrophone: jest.fn(),
  // A visit takes place without them, too.
  openAppSettings: jest.fn(),
  requestStoragePermissions: async () => {
    throw new Error("Refused");
  },
}));
// Zooming needs a device.
jest.mock("app/components/media/GalleryPages", () => ({ GalleryPages: () => null }));
jest.mock("app/platform/backButton", () => ({
  ...jest.requireActual("app/platform/backButton"),
  onBackPress: jest.fn(() => () => {}),
}));
jest.mock("expo-image-picker", () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock("app/platform/flags", () => ({ __esModule: true, isWeb: false, isAndroid: true, isIOS: false }));
jest.mock("app/platform/keepAwake", () => ({ keepAwake: jest.fn() }));

const renderStack = prepareStack({ BottomTabs: nothing, ...videoScreens });
const letSleep = jest.fn();

const app = startVideoTests();
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(requestLiveCamera).mockResolvedValue(true);
  jest.mocked(requestLiveMicrophone).mockResolvedValue(true);
  jest.mocked(keepAwake).mockReturnValue(letSleep);
});

afterEach(() => {
  Object.assign(flags, { isAndroid: true, isIOS: false });
  jest.useRealTimers();
});

const open = async () => {
  await renderStack();
  await act(async () => navigate("Video", { booking: app.findVisit() }));
};
const enterRoom = async () => {
  await open();
  await press("Rozpocznij");
  await waitFor(() => expect(mockRoom.join).toHaveBeenCalled());
  await act(async () => mockRoom.reports.onRoomDidConnect({ roomName: "visit" }));
};
const hear = (message: Parameters<ReturnType<typeof findConversation>["write"]>[1]) =>
  findConversation(mockRoom.join.mock.lastCall[0].accessToken).write("lek. Jan Nowak", message);
const doctor = { participant: { sid: "doctor" }, track: { trackSid: "camera" } };

test.each([
  ["the camera", async () => false, true, 0],
  ["an answer about it", () => Promise.reject(new Error("Busy")), true, 0],
  ["the microphone", async () => true, false, 1],
])("without %s the screen says how to allow it", async (_, askForCamera, microphone, timesAskedForMicrophone) => {
  jest.mocked(requestLiveCamera).mockImplementation(askForCamera);
  jest.mocked(requestLiveMicrophone).mockResolvedValue(microphone);
  await open();
  await screen.findByText(/Nie zezwoliłeś na wykorzystanie Twojej kamery lub mikrofonu/);
  await press("Idź do ustawień");
  expect(openAppSettings).toHaveBeenCalled();
  expect(requestLiveMicrophone).toHaveBeenCalledTimes(timesAskedForMicrophone);
});

test("however often it is pressed, a visit starts once, in a session that has just been renewed", async () => {
  await open();
  const button = await screen.findByRole("button", { name: "Rozpocznij" });
  await waitFor(() => expect(app.requestsTo("/auth/refresh")).toHaveLength(1));
  for (let times = 0; times < 2; times++) await fireEvent.press(button);
  await waitFor(() => expect(mockRoom.join).toHaveBeenCalled());
  const calls = app.backend.requests.entries.filter(({ method, path }) => method === "POST" && path === "/VideoCall");
  expect(calls).toHaveLength(1);
  expect(app.requestsTo("/auth/refresh")).toHaveLength(1);
});

test("the patient waits for the doctor, sees who comes, and is told when the microphone is off", async () => {
  const pending = /Lekarz jeszcze nie dołączył/;
  await enterRoom();
  screen.getByRole("status", { name: pending });
  await act(async () => mockRoom.reports.onParticipantAddedVideoTrack(doctor));
  expect(screen.queryByText(pending)).toBeNull();
  expect(screen.queryByText("Twój mikrofon jest wyciszony")).toBeNull();
  await act(async () => mockRoom.reports.onParticipantRemovedVideoTrack(doctor));
  // It is seen again, but would be wrong to hear.
  screen.getByText(pending);
  expect(screen.queryByRole("status", { name: pending })).toBeNull();
  await press("Wyłącz mikrofon");
  await screen.findByText("Twój mikrofon jest wyciszony");
  await press("Włącz mikrofon");
  await waitFor(() => expect(screen.queryByText("Twój mikrofon jest wyciszony")).toBeNull());
});

test("whoever leaves while the visit is starting hears no more of it", async () => {
  app.backend.faults.add({ path: "/VideoCall/token", delayMs: 200 });
  await open();
  await press("Rozpocznij");
  await waitFor(() => expect(app.requestsTo("/VideoCall/token")).toHaveLength(1));
  await act(async () => navigate("BottomTabs"));
  await act(() => delay(400));
  expect([app.shownAlert(), mockRoom.join.mock.calls]).toEqual([undefined, []]);
});

test("the patient turns the camera round and off, is still heard, and hangs up", async () => {
  await enterRoom();
  await press("Obróć kamerę");
  expect(mockRoom.flip).toHaveBeenCalledTimes(1);
  await press("Wyłącz kamerę");
  await screen.findByRole("button", { name: "Włącz kamerę" });
  expect(screen.getByRole("button", { name: "Wyłącz mikrofon" })).toBeTruthy();
  await press("Rozłącz się");
  expect(mockRoom.leave).toHaveBeenCalled();
});

test("the chat opens the picture that was pressed, and gives way to the call's buttons", async () => {
  URL.createObjectURL = jest.fn().mockReturnValue("blob:picture");
  await enterRoom();
  hear({ body: "Dzień dobry" });
  for (const filename of ["1.png", "2.png"]) {
    await delay(5);
    hear({ file: { contentType: "image/png", filename, media: "" } });
  }
  await press(/^Czat, .*: 3$/);
  const [older] = await screen.findAllByRole("button", { name: "Zdjęcie" });
  await fireEvent.press(older);
  await screen.findByText("1 z 2");
  await press("Wróć");
  await press("Zamknij czat");
  await screen.findByRole("button", { name: "Wyłącz mikrofon" });
});

/** The clock runs on by itself, too, as the backend takes its time. */
const wait = async (seconds: number) => {
  for (let second = 0; second < seconds; second++) await act(async () => jest.advanceTimersByTime(1000));
};

test("a long visit doesn't sign the patient out", async () => {
  app.backend.tokens.lifetimes.refresh = 150;
  await app.signIn();
  // The backend takes real time.
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ["setTimeout"] });
  await open();
  await wait(45);
  await waitFor(() => expect(app.requestsTo("/auth/refresh")).toHaveLength(1));
});

test("whoever reads a file when the doctor ends the visit is led home only after that", async () => {
  await enterRoom();
  hear({ file: { contentType: "text/plain", filename: "Zalecenia.txt", media: "" } });
  await press(/^Czat, .*: 1$/);
  await press("Zalecenia.txt");
  await press("Pobierz");
  await waitFor(() => expect(app.shownAlert()).toBe("Nie udało się zapisać:"));
  jest.useFakeTimers({ advanceTimers: true });
  await act(async () => mockRoom.reports.onRoomDidDisconnect({ roomName: "visit" }));
  await wait(20);
  expect(shownRoute()).toBe("Video");
  const [closeFile] = screen.getAllByRole("button", { name: "Wróć" }).reverse();
  await fireEvent.press(closeFile);
  await wait(17);
  expect(shownRoute()).toBe("BottomTabs");
});

test("on an iPhone the end of a visit waits for the picture that is being chosen", async () => {
  Object.assign(flags, { isAndroid: false, isIOS: true });
  const choice = Promise.withResolvers<{ canceled: true; assets: null }>();
  jest.mocked(launchImageLibraryAsync).mockReturnValue(choice.promise);
  await enterRoom();
  await press(/^Czat/);
  await press("Dodaj zdjęcie lub plik");
  await press("Galeria");
  await act(() => delay(400));
  const closePicker = openSystemWindow();
  jest.useFakeTimers({ advanceTimers: true });
  await act(async () => mockRoom.reports.onRoomDidDisconnect({ roomName: "visit" }));
  await wait(20);
  expect(shownRoute()).toBe("Video");
  closePicker();
  choice.resolve({ canceled: true, assets: null });
  await wait(20);
  expect(shownRoute()).toBe("BottomTabs");
});

test("the phone's back button doesn't end the visit; leaving it does, and lets the screen sleep", async () => {
  await enterRoom();
  const [handlePress] = jest.mocked(onBackPress).mock.lastCall ?? [];
  await act(async () => expect(handlePress?.()).toBe(true));
  expect(shownRoute()).toBe("Video");
  expect(letSleep).not.toHaveBeenCalled();
  await act(async () => navigate("BottomTabs"));
  expect(mockRoom.leave).toHaveBeenCalled();
  expect(keepAwake).toHaveBeenCalledTimes(1);
  expect(letSleep).toHaveBeenCalledTimes(1);
});

test("a failed start lets the screen sleep again", async () => {
  app.backend.faults.add({ path: "/VideoCall", status: 500, times: 1 });
  await open();
  await press("Rozpocznij");
  await waitFor(() => expect(app.shownAlert()).toContain("Nie można rozpocząć"));
  await waitFor(() => expect(letSleep).toHaveBeenCalledTimes(1));
});
