import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ScheduleResultScreen } from "app/booking/result/ScheduleResultScreen";
import { dermatologist, SUBSCRIPTION_ID, startBookingTests } from "app/booking/testing";
import { SELF_PAYMENT_ID } from "app/core/constants";
import { BookingStatus, type PaymentStatus } from "app/core/enums";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { useHomeLoads } from "app/home/useHomeLoads";

/** Loads what it shows, also while another screen covers it. */
const Home = () => {
  useHomeLoads();
  return null;
};
const renderStack = prepareStack({
  BottomTabs: { screen: Home },
  ScheduleResult: { screen: ScheduleResultScreen, hasOwnAccount: true },
  ScheduleCart: nothing,
  AppRatingNavigator: nothing,
});

const app = startBookingTests();

const [ANNA, ZOFIA, JAN] = [10401, 10402, 10403];
const show = async (result: Partial<RouteParams["ScheduleResult"]>) => {
  await renderStack();
  await act(async () => navigate("ScheduleResult", { accountId: JAN, ...result }));
};
const shown = () => screen.getAllByText(/./).map(({ props }) => props.children);

const BOOKED = "Wizyta została umówiona!";
const MOVED = "Termin wizyty został zmieniony";
const HOME = "Powrót do ekranu głównego";
const moved = (onlinePayStatus: PaymentStatus, servicePrice?: number) => ({
  isChangeBooking: true,
  onlinePayStatus,
  servicePrice,
});

test.each([
  ["free of charge", { isChangeBooking: false }, [BOOKED, "Znajdziesz ją na ekranie głównym.", HOME]],
  [
    "moved after it was paid",
    moved("Paid", 120),
    [
      MOVED,
      "Zleciliśmy zwrot poprzedniej płatności. Opłać nowy termin w ciągu 15 minut – czeka w koszyku na ekranie głównym.",
      HOME,
    ],
  ],
  ["moved, with nothing to pay", moved("Paid", 0), [MOVED, HOME]],
  ["moved, and free of charge", moved("NotInitiated", 0), [MOVED, HOME]],
  ["moved in the cart", moved("NotInitiated", 120), [MOVED, "Pamiętaj, aby zapłacić za wizytę.", HOME]],
  ["moved before it was paid", moved("Unpaid", 120), [MOVED, "Pamiętaj, aby zapłacić za wizytę.", HOME]],
  [
    "moved, for which the contract pays no longer",
    { ...moved("NotInitiated", 0), isToPay: true },
    [MOVED, "Opłać nowy termin w ciągu 15 minut – czeka w koszyku na ekranie głównym.", HOME],
  ],
  ["moved together with its payment", { ...moved("Paid", 120), isToPay: false }, [MOVED, HOME]],
  [
    "that may have to be paid",
    { isChangeBooking: false, unclearId: 1 },
    [
      "Wizyta jest zarezerwowana",
      "Znajdziesz ją na ekranie głównym.",
      expect.stringMatching(/^Nie wiemy jeszcze, czy trzeba za nią zapłacić/),
      "Sprawdź, czy trzeba zapłacić",
      HOME,
    ],
  ],
  [
    "paid online",
    { payOnline: true },
    [BOOKED, "Dziękujemy, otrzymaliśmy Twoją płatność.", "Oszczędzasz czas - nie musisz już płacić w oddziale.", HOME],
  ],
  [
    "to be paid at the facility",
    { payOnPlace: true },
    [
      BOOKED,
      "Zapłać za wizytę w oddziale przed jej rozpoczęciem.",
      "Zgłoś się do recepcji 10 minut przed wizytą.",
      HOME,
    ],
  ],
])("a visit %s: what comes next", async (_, result, texts) => {
  await show(result);
  await waitFor(() => expect(shown()).toEqual(texts));
});

test.each([
  ["the child whom home shows", ZOFIA, "Znajdziesz ją na ekranie głównym."],
  ["another child", JAN, "Znajdziesz ją na ekranie głównym, gdy wybierzesz konto: Jan Kowalski."],
  ["the parent", ANNA, "Znajdziesz ją na ekranie głównym, gdy wybierzesz konto: Anna Kowalska."],
])("a new visit of %s: where to find it", async (_, accountId, words) => {
  const { accountStore } = app.stores;
  accountStore.chooseAccount(accountStore.subAccounts[0]);
  await show({ accountId, isChangeBooking: false });
  screen.getByText(words);
});

test.each([
  ["that is booked is called so", SUBSCRIPTION_ID, false, "ScheduleResult", BOOKED],
  ["that is to be paid leads to the cart", SELF_PAYMENT_ID, false, "ScheduleCart", undefined],
  ["that has moved, and is to be paid, says so", SELF_PAYMENT_ID, true, "ScheduleResult", /^Opłać nowy termin/],
])("a look at a visit %s", async (_, payerId, isChangeBooking, name, words) => {
  const unclearId = await app.book(dermatologist, payerId);
  await show({ isChangeBooking, unclearId });
  app.backend.faults.add({ path: "/Bookings", cut: true });
  await press("Sprawdź, czy trzeba zapłacić");
  await waitFor(() => expect(app.shownAlert()).toContain("coś poszło nie tak"));
  app.backend.faults.clear();
  await press("Sprawdź, czy trzeba zapłacić");
  await waitFor(() => expect(shownRoute()).toBe(name));
  if (words) await screen.findByText(words);
});

test("a look at a visit that is gone leaves nobody with the word that it is reserved", async () => {
  await show({ isChangeBooking: false, unclearId: 1 });
  await press("Sprawdź, czy trzeba zapłacić");
  await waitFor(() => expect(app.shownAlert()).toContain("Nie ma już takiej wizyty"));
  expect(shownRoute()).toBe("ScheduleCart");
});

test("a payment of which only the operator knows so far isn't called received", async () => {
  Object.assign(app.held(await app.book()) ?? {}, { onlinePayStatus: "Initiated" });
  await show({ payOnline: true });
  await screen.findByText("Dziękujemy. Czekamy, aż bank potwierdzi Twoją płatność.");
});

test("a payment that the bank has yet to confirm isn't called received, and asks for nothing more", async () => {
  const booking = app.held(await app.book());
  Object.assign(booking ?? {}, { onlinePayStatus: "Verification" });
  await show({ payOnline: true });
  await screen.findByText("Dziękujemy. Czekamy, aż bank potwierdzi Twoją płatność.");
  expect(screen.queryByText(/otrzymaliśmy/)).toBeNull();
  await show({ isChangeBooking: false });
  expect(shown()).toContain(HOME);

  Object.assign(booking ?? {}, { bookingStatus: "Planned", onlinePayStatus: "Paid" });
  await fireEvent.press(screen.getByText(HOME));
  await waitFor(() => expect(app.stores.bookingStore.isCartNotEmpty).toBe(false));
});

test("what waits in the cart, for the same child, comes before the way home, unless it was just paid or moved", async () => {
  await app.book();
  await app.stores.bookingStore.getBookings(BookingStatus.CART);
  await show({ payOnline: true });
  expect(shown()).toContain(HOME);
  await show(moved("Paid", 120));
  expect(shown()).toContain(HOME);
  await show({ isChangeBooking: false });
  await fireEvent.press(screen.getByText("Dokończ umawianie"));
  const cart = { name: "ScheduleCart", params: { accountId: JAN } };
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject(cart));
});

test("home waits for the visit that has just been booked, but calls nobody back who has gone elsewhere", async () => {
  await show({ payOnPlace: true });
  const release = app.holdAnswers("/Bookings");
  app.stores.bookingStore.refreshUpcoming();
  await fireEvent.press(screen.getByText(HOME));
  expect(shownRoute()).toBe("ScheduleResult");
  await act(async () => navigate("ScheduleCart", { accountId: undefined }));
  await act(release);
  expect(shownRoute()).toBe("ScheduleCart");
});

const HOUR = 60 * 60 * 1000;

test.each([
  ["with time until the next visit", {}, 2.1, ["BottomTabs", "AppRatingNavigator"]],
  ["on the way to a visit", {}, 1.9, ["BottomTabs"]],
  ["after moving one", { isChangeBooking: true }, 2.1, ["BottomTabs"]],
])("a patient is asked about the app only at leisure: %s", async (_, result, hours, routes) => {
  const planned = app.backend.data.bookings.filter(({ bookingStatus }) => bookingStatus === "Planned");
  for (const [position, booking] of planned.entries()) {
    booking.startTime = new Date(Date.now() + (hours + position) * HOUR).toISOString();
  }
  await show(result);
  await fireEvent.press(screen.getByText(HOME));
  await waitFor(() => expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(routes));
});
