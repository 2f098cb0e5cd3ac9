import "app/insideParts";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { AccessibilityInfo } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { plannedVisit } from "app/components/kit/plannedVisit";
import { InsideModals } from "app/components/modals/InsideModals";
import { Modals } from "app/components/modals/Modals";
import { FormattedTextVariant } from "app/core/AlertModalConfig";
import { MODAL_DELAY_LONG } from "app/core/constants";
import type { NotificationsType } from "app/core/enums";
import { isConnected } from "app/platform/network";
import { rootStore } from "app/rootStoreInstance";

jest.mock("app/platform/network", () => ({ isConnected: jest.fn(async () => true) }));

const { authStore, documentStore, modalStore, notificationStore } = rootStore.stores;

const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 40, bottom: 0, left: 0, right: 0 } };

const draw = () =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Modals />
      <InsideModals />
    </SafeAreaProvider>,
  );

const tapOutside = () => fireEvent(screen.getByTestId("backdrop", { includeHiddenElements: true }), "responderRelease");

beforeEach(() => {
  rootStore.resetStores();
  authStore.setGuestAccount(false);
});

test.each([
  ["a tap outside", false, tapOutside, [false, 1]],
  ["a tap outside where that is off", true, tapOutside, [true, 0]],
  ["the close button", true, () => fireEvent.press(screen.getByLabelText("Zamknij")), [false, 0]],
  ["a button that doesn't hide it", false, () => fireEvent.press(screen.getByText("Dalej")), [true, 0]],
])("%s closes an alert, or not", async (_, backdropCloseDisabled, press, expected) => {
  const onBackdropPress = jest.fn();
  await draw();
  await act(() =>
    modalStore.openAlert({
      title: "Pytanie",
      backdropCloseDisabled,
      onBackdropPress,
      buttons: [{ title: "Dalej", onPress: () => {} }],
    }),
  );
  await press();
  expect([modalStore.isVisibleModal, onBackdropPress.mock.calls.length]).toEqual(expected);
});

test.each([
  ["a failure without a connection", false, () => modalStore.openUnknownErrorModal(), 1],
  ["a failure that isn't due to it", true, () => modalStore.openUnknownErrorModal(), 0],
  ["a question", false, () => modalStore.openAlert({ title: "Pytanie" }), 0],
])("an alert tells whether the connection is missing: %s", async (_, isOnline, open, expected) => {
  jest.mocked(isConnected).mockResolvedValue(isOnline);
  await draw();
  await act(async () => open());
  expect(screen.queryAllByText("Nie masz teraz połączenia z internetem.")).toHaveLength(expected);
});

const texts = () =>
  screen.root
    ?.queryAll(({ type }) => type === "Text")
    .flatMap(({ children }) => children.filter((child) => typeof child === "string"));

test("an alert tells its list between its opening and its description, a title-only one neither, and last its buttons", async () => {
  const content = {
    title: "Badanie",
    headerDescription: "Pamiętaj:",
    descriptionList: ["nie jedz", "pij wodę"],
    formattedTextVariant: FormattedTextVariant.NumberedListText,
    description: "Do zobaczenia",
    buttons: [{ title: "Tak" }, { title: "Nie" }],
  };
  await draw();
  await act(() => modalStore.openAlert(content));
  expect(texts()).toEqual(["Badanie", "Pamiętaj:", "1.", "nie jedz", "2.", "pij wodę", "Do zobaczenia", "Tak", "Nie"]);
  await act(() => modalStore.openAlert({ ...content, onlyTitle: true }));
  expect(texts()).toEqual(["Badanie", "Tak", "Nie"]);
});

test.each([
  ["comes back", {}, ["anulować wizytę?", "Zwrócimy Ci całą opłatę za wizytę."]],
  ["is lost so late", { isTooLateForRefund: true }, ["anulować wizytę bez zwrotu opłaty?"]],
  ["was never due", { isTooLateForRefund: true, isBookingServiceFree: true }, ["anulować wizytę?"]],
])("who cancels a visit is told before that the payment %s", async (_, change, words) => {
  const question = { isPaid: true, isTooLateForRefund: false, isBookingServiceFree: false, hintText: false } as const;
  await draw();
  await act(() =>
    modalStore.openCancelBooking({ booking: plannedVisit, onPressYes: () => {}, ...question, ...change }),
  );
  const told = texts()?.filter((text) => /na pewno|opłat/.test(text));
  expect(told).toEqual(words.map((end) => expect.stringContaining(end)));
  // As the back button does
  await tapOutside();
  expect(modalStore.isVisibleCancelBookingModal).toBe(false);
});

test("a repeated order tells the drugs that can be had from those that need a visit", async () => {
  await draw();
  await act(() =>
    modalStore.openDrugReorderModal({
      accountId: undefined,
      drugsOrderableNames: ["Bisoprolol"],
      drugsUnorderableNames: ["Zolpidem"],
      buttonsVertical: true,
      buttons: [],
    }),
  );
  expect(texts()?.join(" ")).toMatch(/możesz zamówić, to:.*Bisoprolol.*Aby ponowić.*Zolpidem.*potrzebna będzie/);
});

test("a push banner waits for the sign-in, and says only what the message has", async () => {
  await draw();
  await act(() => {
    notificationStore.setNotification({ date: "5 marca, 10:30", location: "Wrocław", secondDescription: "Weź wyniki" });
    notificationStore.setVisibleNotification(true);
  });
  expect(screen.queryByText(/5 marca/)).toBeNull();
  await act(() => authStore.setGuestAccount(true));
  expect(screen.getByText(/Wrocław/).parent).toHaveTextContent("5 marca, 10:30, Wrocław");
  await fireEvent.press(screen.getByLabelText("Zobacz więcej"));
  expect(screen.getByText("Weź wyniki")).toBeTruthy();
  await fireEvent.press(screen.getByTestId("hideNotification"));
  expect(notificationStore.isVisibleNotification).toBe(false);
});

const receive = (type: NotificationsType) =>
  act(() => {
    notificationStore.setNotification({ type });
    notificationStore.setVisibleNotification(true);
  });
const isVisibleAfter = async (seconds: number) => {
  await act(() => jest.advanceTimersByTime(seconds * 1000));
  return notificationStore.isVisibleNotification;
};

test("each banner can be read for ten seconds, though it comes during the sign-in or right after another", async () => {
  jest.useFakeTimers();
  await draw();
  await receive("CONSENT");
  expect(await isVisibleAfter(60)).toBe(true);
  await act(() => authStore.setGuestAccount(true));
  expect(await isVisibleAfter(9)).toBe(true);
  await receive("KELVORO");
  expect(await isVisibleAfter(9)).toBe(true);
  expect(await isVisibleAfter(1)).toBe(false);
  jest.useRealTimers();
});

test("a banner that is read out stays until it is closed", async () => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  await draw();
  await act(() => authStore.setGuestAccount(true));
  await receive("CONSENT");
  expect(await isVisibleAfter(60)).toBe(true);
  await fireEvent.press(screen.getByTestId("hideNotification"));
  expect(await isVisibleAfter(0)).toBe(false);
  jest.useRealTimers();
});

test("saving several files is counted, and can't be closed", async () => {
  await draw();
  await act(() => modalStore.openProgress({ size: 4, type: "document" }));
  expect(screen.getByTestId("progress")).toHaveStyle({ width: "2.5%" });
  await act(() => runInAction(() => Object.assign(documentStore, { downloadCounter: 2 })));
  expect(screen.getByText("Pobieranie w trakcie... 2/4")).toBeTruthy();
  expect(screen.getByTestId("progress")).toHaveStyle({ width: "50%" });
  await tapOutside();
  expect(modalStore.isVisibleProgressModal).toBe(true);
});

test("a notice of many words stays until they can be read", async () => {
  jest.useFakeTimers();
  await act(() => void modalStore.showNotice({ text: "Zamówiono leki. ".repeat(5) }));
  await act(() => jest.advanceTimersByTimeAsync(3900));
  expect(modalStore.isVisibleNotice).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(modalStore.isVisibleNotice).toBe(false);
  jest.useRealTimers();
});

test.each([
  ["goes with a tap, if it may", true, 0],
  ["else in its time", false, MODAL_DELAY_LONG],
])("a notice %s, and then the next step follows", async (_, isClosable, time) => {
  jest.useFakeTimers();
  const next = jest.fn();
  await draw();
  await act(() => {
    modalStore.showNotice({ text: "Zamówiono", isClosable }, MODAL_DELAY_LONG).then(next);
  });
  await fireEvent.press(screen.getByText("Zamówiono"));
  if (time) {
    await act(() => jest.advanceTimersByTimeAsync(time - 1));
    expect([modalStore.isVisibleNotice, next.mock.calls.length]).toEqual([true, 0]);
    await act(() => jest.advanceTimersByTimeAsync(1));
  }
  expect([modalStore.isVisibleNotice, next.mock.calls.length]).toEqual([false, 1]);
  jest.useRealTimers();
});
