import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { flowResult } from "mobx";
import { bookingsApi } from "app/api/bookingsApi";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, pressText } from "app/core/navigation/testing";
import { HomeBookingArchival } from "app/home/visits/HomeBookingArchival";
import { HomeBookingFuture } from "app/home/visits/HomeBookingFuture";
import { HomeBookingSurveyScreen } from "app/home/visits/HomeBookingSurveyScreen";
import { addCalendarEvent } from "app/platform/calendar";
import { startSessionTests } from "app/session/testing";

jest.mock("app/platform/calendar", () => ({ addCalendarEvent: jest.fn() }));

const renderStack = prepareStack({
  HomeMenu: nothing,
  HomeBookingFuture: { screen: HomeBookingFuture },
  HomeBookingArchival: { screen: HomeBookingArchival },
  HomeBookingSurvey: { screen: HomeBookingSurveyScreen },
  FiltersSearch: nothing,
});

const app = startSessionTests();
beforeEach(async () => {
  await app.signIn();
  await flowResult(app.stores.authStore.profile.getUserDataPackage());
  await renderStack();
});

const HOUR = 3_600_000;
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
const visitsOf = (status: string) => app.backend.data.bookings.filter(({ bookingStatus }) => bookingStatus === status);

/** Opens a planned visit as the app may know it, and gives it as the backend does. */
const open = async (change: Partial<Booking> = {}, serviceGroup: Booking["service"]["serviceGroup"] = "Stationary") => {
  const [held] = visitsOf("Planned");
  const [known] = (await bookingsApi.getBookingsById(held.id)).data;
  const item = { ...known, service: { ...known.service, serviceGroup }, ...change };
  await act(async () => navigate("HomeBookingFuture", { item }));
  app.backend.requests.clear();
  return held;
};

test("the number that the doctor calls changes only when the patient changes it and the backend takes it", async () => {
  const changes = () => app.backend.requests.entries.filter(({ method }) => method !== "GET");
  const visit = await open({ phoneToContact: "501200301" }, "Call");
  await pressText("zmień");
  await pressText("Zapisz zmiany");
  await screen.findByText("+48 501200301");
  expect(changes()).toEqual([]);

  app.backend.faults.add({ path: "/booking/v1/bookings", status: 500, times: 1 });
  await pressText("zmień");
  await fireEvent.changeText(screen.getByLabelText("Lekarz zadzwoni pod numer:"), "600700800");
  await pressText("Zapisz zmiany");
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect(screen.getByDisplayValue("600700800")).toBeTruthy();
  await pressText("Zapisz zmiany");
  await screen.findByText("Numer telefonu został zmieniony");
  await screen.findByText("+48 600700800");
  expect(visit.phoneToContact).toBe("600700800");
});

test.each([
  ["the place", "Stationary", expect.stringContaining("Warszawa")],
  ["no place where the doctor calls", "Call", ""],
] as const)("the calendar gets the visit with %s", async (_, serviceGroup, location) => {
  const { startTime } = await open({}, serviceGroup);
  await pressText("Dodaj przypomnienie w kalendarzu");
  expect(addCalendarEvent).toHaveBeenLastCalledWith(
    expect.objectContaining({ location, startDate: startTime, endDate: new Date(Date.parse(startTime) + HOUR) }),
  );
});

const unpaid = { bookingStatus: "Cart", onlinePayStatus: "NotInitiated", bookingTime: inMinutes(-20) } as const;

test.each<[string, Partial<Booking>, string | undefined]>([
  ["has ended", unpaid, "Wizyta została anulowana."],
  ["never ends", { ...unpaid, autoCancelTime: 0 }, undefined],
  ["has ended during the payment", { ...unpaid, onlinePayStatus: "Pending" }, undefined],
])("a reservation that %s", async (_, change, alert) => {
  await open(change);
  expect(app.shownAlert()).toBe(alert);
  expect(screen.queryAllByText("Zapłać")).toHaveLength(change.onlinePayStatus === "Pending" ? 0 : 1);
  if (!alert) return;
  await act(() => app.pressAlertButton(1));
  expect([app.shownAlert(), navigationRef.getRootState()?.routes.map(({ name }) => name)]).toEqual([
    undefined,
    ["HomeMenu", "FiltersSearch"],
  ]);
});

test.each([
  ["over by now is shown as such", "Archived", "Wizyta zakończona"],
  ["gone isn't shown any more", undefined, "Nie ma już takiej wizyty. Być może została anulowana."],
] as const)("a visit that is %s", async (_, bookingStatus, words) => {
  const { bookingStore } = app.stores;
  await bookingStore.getBookings(BookingStatus.PLANNED);
  const visit = await open();
  if (bookingStatus) Object.assign(visit, { bookingStatus, archivalType: "Realized" });
  else app.backend.data.bookings = [];
  const [{ props }] = screen.container.queryAll((part) => Boolean(part.props.refreshControl));
  await act(() => props.refreshControl.props.onRefresh());
  await screen.findByText(words);
  expect(screen.queryByText("Anuluj wizytę")).toBeNull();
  await waitFor(() => expect(bookingStore.findBooking(({ id }) => id === visit.id)).toBeUndefined());
});

test("a past visit shows its own advice, or that it didn't come", async () => {
  const [visit, other] = visitsOf("Archived");
  await act(async () => navigate("HomeBookingArchival", { bookingId: visit.id }));
  await screen.findByText(/Mierz ciśnienie/);
  app.backend.faults.add({ path: "/Advice", status: 500, times: 1 });
  await act(async () => navigate("HomeBookingArchival", { bookingId: other.id }));
  await screen.findByText("Nie udało się wczytać zaleceń.");
  expect(screen.queryByText(/Mierz ciśnienie/)).toBeNull();
  await pressText("Spróbuj ponownie");
  await screen.findByText("Zalecenia");
});

test("a past visit shows the prescription and the referral that were issued there", async () => {
  const { prescriptions, externalReferrals } = app.backend.data;
  const [referral] = externalReferrals.filter(({ bookingId }) =>
    prescriptions.some((one) => one.bookingId === bookingId),
  );
  app.backend.faults.add({ path: "/Referrals", status: 500, times: 1 });
  await act(async () => navigate("HomeBookingArchival", { bookingId: Number(referral.bookingId) }));
  await screen.findByText("Recepty");
  await screen.findByText("Nie udało się wczytać recept i skierowań z tej wizyty.");
  await pressText("Spróbuj ponownie");
  await screen.findByText(referral.accessCode);
  expect(screen.queryByText("Zobacz powiązaną wizytę")).toBeNull();
});
