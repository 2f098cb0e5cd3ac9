import "app/insideParts";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { inMinutes, plannedVisit } from "app/components/kit/plannedVisit";
import { type BookingCardActions, ListItemBooking } from "app/components/visits/ListItemBooking";
import { ListMyBookings } from "app/components/visits/ListMyBookings";
import type { Booking } from "app/core/entities/booking";
import { navigate, openBesides } from "app/core/navigation/navigationService";
import { logEvent } from "app/platform/analytics";
import { rootStore } from "app/rootStoreInstance";

jest.mock("app/platform/analytics", () => ({ logEvent: jest.fn() }));
jest.mock("app/core/navigation/navigationService", () => ({
  ...jest.requireActual("app/core/navigation/navigationService"),
  navigate: jest.fn(),
  openBesides: jest.fn(),
}));

const { accountStore, authStore, modalStore } = rootStore.stores;

beforeEach(() => {
  jest.clearAllMocks();
  rootStore.resetStores();
});

type Change = Partial<Booking> & Partial<Pick<Booking["service"], "serviceGroup" | "info">>;

const change = ({ serviceGroup = "Stationary", info, ...changes }: Change): Booking => ({
  ...plannedVisit,
  ...changes,
  service: { ...plannedVisit.service, serviceGroup, info },
});
const draw = (changes: Change = {}, actions: BookingCardActions = {}) =>
  render(<ListItemBooking item={change(changes)} {...actions} />);

const unpaid = { onlinePayStatus: "NotInitiated" } as const;
const inCart = { ...unpaid, bookingStatus: "Cart" } as const;
const past = { bookingStatus: "Archived", startTime: inMinutes(-20) } as const;
const survey = { url: "https://ankieta.example" };

const MOVE = ["Zmień termin", "Anuluj wizytę"];
const ARRIVE = "Potwierdź w aplikacji";
const JOIN = "Dołącz do wideokonsultacji";
const SURVEY = "Wypełnij ankietę";
const PREPARE = "Sprawdź, jak";
const BUTTONS = ["Zapłać", "Znajdź nową wizytę", "Rozumiem", ARRIVE, SURVEY, ...MOVE, PREPARE, JOIN];

test.each<[string, Change, string, string[]]>([
  ["in the cart", inCart, "Rezerwacja jest ważna do", ["Zapłać"]],
  ["in the cart without end", { ...inCart, autoCancelTime: 0 }, "Dokończ umawianie wizyty", ["Zapłać", ...MOVE]],
  [
    "too late to pay",
    { ...inCart, isExpired: true, info: "Przyjdź na czczo" },
    "Wizyta została anulowana. Minął czas",
    ["Znajdź nową wizytę", "Rozumiem"],
  ],
  [
    "too late to pay, though that was begun in time",
    { ...inCart, isExpired: true, onlinePayStatus: "Initiated" },
    "nie płać drugi raz",
    ["Znajdź nową wizytę", "Rozumiem"],
  ],
  [
    "that may have been paid for since",
    { ...inCart, bookingTime: inMinutes(-20) },
    "Rezerwacja jest ważna do",
    ["Zapłać"],
  ],
  [
    "being paid, though its time is up",
    { ...inCart, onlinePayStatus: "Pending", bookingTime: inMinutes(-20) },
    "Przetwarzamy",
    [],
  ],
  ["paid", {}, "Wizyta opłacona: ABONAMENT RODZINNY KOMFORT", [ARRIVE, ...MOVE]],
  ["to be prepared for", { info: "Przyjdź na czczo" }, "Przygotuj się do wizyty", [ARRIVE, ...MOVE, PREPARE]],
  ["that is over, with nothing left to prepare", { ...past, info: "Przyjdź na czczo" }, "ZEL Warszawa", []],
  ["not paid", unpaid, "gabinet", MOVE],
  [
    "to be paid at the reception",
    { onlinePayStatus: "Unpaid", choosenPaymentMethod: "Stationary" },
    "Zapłać za wizytę w oddziale",
    MOVE,
  ],
  ["to be confirmed at the reception", { markPresenceBlocked: true }, "Potwierdź swoje przybycie w recepcji", MOVE],
  ["with the patient there", { present: true }, `Podejdź pod ${plannedVisit.consultingRoom}`, MOVE],
  ["a call", { serviceGroup: "Call" }, "Telekonsultacja", MOVE],
  [
    "a video call about to begin",
    { serviceGroup: "VideoCall", startTime: inMinutes(5) },
    "Wideokonsultacja",
    [...MOVE, JOIN],
  ],
  [
    "a video call about to begin, not paid",
    { ...unpaid, serviceGroup: "VideoCall", startTime: inMinutes(5) },
    "Wideokonsultacja",
    MOVE,
  ],
  [
    "a video call that has begun",
    { ...past, archivalType: "Realized", serviceGroup: "VideoCall" },
    "Wizyta zakończona",
    [JOIN],
  ],
  ["missed", { ...past, archivalType: "Unrealized", survey }, "Wizyta nie odbyła się", [SURVEY]],
  ["with answered questions", { ...past, survey: { ...survey, answerId: 5 } }, "ZEL Warszawa", []],
  [
    "with questions an hour before",
    { survey: { ...survey, showMinutesBeforeStartTime: 60 }, startTime: inMinutes(60), markPresenceBlocked: true },
    "recepcji",
    [SURVEY, ...MOVE],
  ],
  [
    "with questions an hour before, too early",
    { survey: { ...survey, showMinutesBeforeStartTime: 60 }, startTime: inMinutes(65), markPresenceBlocked: true },
    "recepcji",
    MOVE,
  ],
])("a visit %s says how it stands and what can be done", async (_, changes, words, buttons) => {
  await draw(changes);
  expect(screen.getAllByText(words, { exact: false }).length).toBeGreaterThan(0);
  expect(BUTTONS.filter((name) => screen.queryByText(name))).toEqual(buttons);
});

test("whose visit it is stands on it wherever it could be another's", async () => {
  const anna = { id: plannedVisit.person.id as number, firstName: "Anna" };
  authStore.setProfile({ ...anna, linkedAccounts: [{ id: 2, firstName: "Zofia" }] });
  const { rerender } = await draw();
  expect(screen.getByText("Anna")).toBeTruthy();
  await rerender(<ListItemBooking item={change({ person: { id: 9 } })} />);
  expect(screen.getByText("Nieznana nazwa użytkownika")).toBeTruthy();

  await act(() => accountStore.chooseAccount(accountStore.allRealAccounts[0]));
  expect(screen.queryByText("Nieznana nazwa użytkownika")).toBeNull();
  // Every account's visits share the cart.
  await rerender(<ListItemBooking item={change({ ...inCart, person: { id: 2 } })} />);
  expect(screen.getByText("Zofia")).toBeTruthy();
});

test("a visit's state follows the time", async () => {
  jest.useFakeTimers();
  await draw({ serviceGroup: "VideoCall", startTime: inMinutes(12) });
  expect(screen.queryByText(JOIN)).toBeNull();
  await act(() => jest.advanceTimersByTime(3 * 60_000));
  expect(screen.getByText(JOIN)).toBeTruthy();
  jest.useRealTimers();
});

test("the arrival isn't taken an hour before", async () => {
  await draw({ startTime: inMinutes(60) });
  await fireEvent.press(screen.getByText(ARRIVE));
  expect(modalStore.alertModal?.title).toContain("najwcześniej 30 minut przed wizytą");
  expect(logEvent).not.toHaveBeenCalled();
});

test("a visit that nobody has paid for in time goes with the press or the new search", async () => {
  const remove = jest.fn();
  await draw({ ...inCart, isExpired: true }, { onPressRemoveOutdatedBooking: remove });
  await fireEvent.press(screen.getByText("Rozumiem"));
  expect([remove.mock.calls, jest.mocked(openBesides).mock.calls]).toEqual([[[plannedVisit.id]], []]);
  await fireEvent.press(screen.getByText("Znajdź nową wizytę"));
  expect(openBesides).toHaveBeenCalledWith("FiltersSearch", { accountId: plannedVisit.person.id });
  expect(remove).toHaveBeenCalledTimes(2);
});

test("a press on a visit opens it, and one on its buttons doesn't", async () => {
  const onPressCancelBookingIcon = jest.fn();
  const { rerender } = await draw({}, { onPressCancelBookingIcon });
  await fireEvent.press(screen.getByText("Anuluj wizytę"));
  expect(onPressCancelBookingIcon).toHaveBeenCalled();
  await fireEvent.press(screen.getByText(plannedVisit.service.name));
  await rerender(<ListItemBooking item={change(past)} />);
  await fireEvent.press(screen.getByText(plannedVisit.service.name));
  expect(jest.mocked(navigate).mock.calls).toEqual([
    ["HomeBookingFuture", { item: plannedVisit }],
    ["HomeBookingArchival", { bookingId: plannedVisit.id }],
  ]);
});

test.each([
  ["to come", true, ["Druga", "Trzecia"]],
  ["that are over", false, ["Trzecia", "Druga"]],
])("visits %s stand in their order", async (_, isRightSide, expected) => {
  const visit = (id: number, name: string) => ({
    ...plannedVisit,
    id,
    startTime: inMinutes(id),
    service: { ...plannedVisit.service, name },
  });
  const list = { isRightSide, footerLoader: false };
  const { rerender } = await render(<ListMyBookings {...list} bookings={[visit(3, "Trzecia"), visit(2, "Druga")]} />);
  expect(screen.getAllByText(/^(Druga|Trzecia)$/).map(({ children }) => children[0])).toEqual(expected);
  await rerender(<ListMyBookings {...list} footerLoader bookings={[]} />);
  expect(screen.queryByText("Na razie nic tu nie ma")).toBeNull();
  await rerender(<ListMyBookings {...list} bookings={[]} />);
  expect(screen.getByText("Na razie nic tu nie ma")).toBeTruthy();
});
