import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press } from "app/core/navigation/testing";
import { onBackPress } from "app/platform/backButton";
import { keepAwake } from "app/platform/keepAwake";
import { requestLiveCamera, requestLiveMicrophone } from "app/platform/permissions";
import { videoScreens } from "app/video/screens";
import { startVideoTests } from "app/video/testing";

type Reports = import("app/platform/videoRoomTypes").VideoRoomProps;

/** The room as the device's library has it, which reports back only later. */
const mockRoom = { join: jest.fn(), leave: jest.fn(), reports: {} as Reports };
jest.mock("@twilio/video-react-native-sdk", () => ({
  TwilioVideo: ({ ref, ...reports }: Reports) => {
    mockRoom.reports = reports;
    const view = {
      connect: mockRoom.join,
      disconnect: mockRoom.leave,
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
  requestStoragePermissions: async () => {},
}));
jest.mock("app/platform/backButton", () => ({ onBackPress: jest.fn(() => () => {}) }));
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
const doctor = { participant: { sid: "doctor" }, track: { trackSid: "camera" } };

test.each([
  ["the camera", false, true, 0],
  ["the microphone", true, false, 1],
])("without %s the screen says how to allow it", async (_, camera, microphone, timesAskedForMicrophone) => {
  jest.mocked(requestLiveCamera).mockResolvedValue(camera);
  jest.mocked(requestLiveMicrophone).mockResolvedValue(microphone);
  await open();
  await screen.findByText(/Nie zezwoliłeś na wykorzystanie twojej kamery lub mikrofonu/);
  expect(screen.getByRole("button", { name: "Idź do ustawień" })).toBeTruthy();
  expect(requestLiveMicrophone).toHaveBeenCalledTimes(timesAskedForMicrophone);
});

test("however often it is pressed, a visit starts once", async () => {
  await open();
  const button = await screen.findByRole("button", { name: "Rozpocznij" });
  for (let times = 0; times < 2; times++) await fireEvent.press(button);
  await waitFor(() => expect(mockRoom.join).toHaveBeenCalled());
  const calls = app.backend.requests.entries.filter(({ method, path }) => method === "POST" && path === "/VideoCall");
  expect(calls).toHaveLength(1);
});

test("the patient waits for the doctor, sees who comes, and is told when the microphone is off", async () => {
  await enterRoom();
  screen.getByText(/Lekarz jeszcze nie dołączył/);
  await act(async () => mockRoom.reports.onParticipantAddedVideoTrack(doctor));
  expect(screen.queryByText(/Lekarz jeszcze nie dołączył/)).toBeNull();
  expect(screen.queryByText("Twój mikrofon jest wyciszony")).toBeNull();
  await press("Wyłącz mikrofon");
  await screen.findByText("Twój mikrofon jest wyciszony");
  await press("Włącz mikrofon");
  await waitFor(() => expect(screen.queryByText("Twój mikrofon jest wyciszony")).toBeNull());
});

test("the phone's back button doesn't end the visit; leaving it does, and lets the screen sleep", async () => {
  await enterRoom();
  const [handlePress] = jest.mocked(onBackPress).mock.lastCall ?? [];
  await act(async () => expect(handlePress?.()).toBe(true));
  expect(navigationRef.getCurrentRoute()?.name).toBe("Video");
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
