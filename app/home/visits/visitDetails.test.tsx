import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { bookingsApi } from "app/api/bookingsApi";
import { BookingStatus, Fund } from "app/core/enums";
import { delay } from "app/core/helpers/timing";
import { goBack, navigate, navigationRef, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, pressText, shownRoute } from "app/core/navigation/testing";
import { HomeBookingArchival } from "app/home/visits/HomeBookingArchival";
import { HomeBookingFuture } from "app/home/visits/HomeBookingFuture";
import { HomeBookingSurveyScreen } from "app/home/visits/HomeBookingSurveyScreen";
import { VisitPreparation } from "app/home/visits/VisitPreparation";
import { addCalendarEvent } from "app/platform/calendar";
import { forgetProfile, startPatientTests } from "app/session/testing";

jest.mock("app/platform/calendar", () => ({ addCalendarEvent: jest.fn() }));
jest.mock("app/platform/webView", () => ({ WebView: "WebView" }));

const renderStack = prepareStack({
  HomeMenu: nothing,
  HomeBookingFuture: { screen: HomeBookingFuture, hasOwnRecord: true },
  HomeBookingArchival: { screen: HomeBookingArchival, hasOwnRecord: true },
  HomeBookingSurvey: { screen: HomeBookingSurveyScreen, hasOwnAccount: true },
  FiltersSearch: nothing,
  PersonnelDetails: nothing,
});

const app = startPatientTests();
beforeEach(async () => {
  await renderStack();
});

const JAN = 10403;
const HOUR = 3_600_000;
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
const visitsOf = (status: string) => app.backend.data.bookings.filter(({ bookingStatus }) => bookingStatus === status);

type Held = (typeof app.backend.data.bookings)[number];

/** Opens a visit to come, with what is special about it, and gives it as the backend has it. */
const open = async (change: Partial<Held> = {}, serviceGroup: Held["services"][0]["serviceGroup"] = "Stationary") => {
  const [held] = visitsOf("Planned");
  Object.assign(held, change);
  Object.assign(held.services[0], { serviceGroup });
  const [item] = (await bookingsApi.getBookingsById(held.id)).data;
  await act(async () => navigate("HomeBookingFuture", { item }));
  app.backend.requests.clear();
  return held;
};

const refresh = () => {
  const [{ props }] = screen.container.queryAll((part) => Boolean(part.props.refreshControl));
  return props.refreshControl.props.onRefresh();
};

const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test.each([
  ["that the patient pays for", Fund.PRV, /zwrócimy Ci całą opłatę/],
  ["that a subscription covers", Fund.ABO, /anuluj wizytę jak najwcześniej/],
])("a visit %s says for whom it is, in which room, and what cancelling means", async (_, type, rules) => {
  const [{ id, label }] = app.stores.accountStore.subAccounts;
  const { personnel } = await open({
    person: { id },
    consultingRoom: "gabinet 77",
    contract: { id: 1, name: "", type },
  });
  for (const text of [String(label), "gabinet 77", rules]) screen.getByText(text);
  await fireEvent.press(screen.getAllByRole("link")[0]);
  expect(shownRoute()).toBe("PersonnelDetails");
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ accountId: id, personnelId: personnel.id });
});

test("formatted advice on how to prepare isn't shown with its tags", async () => {
  await render(<VisitPreparation info="<p>Przyjdź na czczo.</p>" />);
  screen.getByText(/Przygotuj się/);
  expect(screen.queryByText(/<p>/)).toBeNull();
});

test.each([
  ["paid", "Paid", 1],
  ["not paid", "NotInitiated", 0],
] as const)("a video visit about to begin can be joined when it is %s", async (_, onlinePayStatus, buttons) => {
  await open({ startTime: inMinutes(5), onlinePayStatus, paymentMethod: "Online" }, "VideoCall");
  expect(screen.queryAllByText("Dołącz do wideokonsultacji")).toHaveLength(buttons);
});

test("a cancelled visit leaves the screen, and home, and doesn't come back with a browser's forward", async () => {
  const { dashboardStore, modalStore } = app.stores;
  await dashboardStore.getForYou();
  const preparations = () => dashboardStore.tasks.filter(({ title }) => title === "Przygotuj się do wizyty");
  const visit = visitsOf("Planned").find(({ id }) => id === preparations()[0].originId);
  const [item] = (await bookingsApi.getBookingsById(Number(visit?.id))).data;
  const count = preparations().length;
  await act(async () => navigate("HomeBookingFuture", { item }));
  await pressText("Anuluj wizytę");
  await act(async () => modalStore.cancelBookingModal?.onPressYes());
  await waitFor(() => expect(routes()).toEqual(["HomeMenu"]));
  expect(preparations()).toHaveLength(count - 1);

  await act(async () => navigate("HomeBookingFuture", { item }));
  await screen.findByText("Nie ma już takiej wizyty. Być może została anulowana.");
  expect(screen.queryByText("Anuluj wizytę")).toBeNull();
});

test("another visit opens above one, with nothing of it, and back leads to it as it was left", async () => {
  await open({ phoneToContact: "501200301" }, "Call");
  await pressText("zmień");
  const [, other] = visitsOf("Planned");
  other.services[0].serviceGroup = "Call";
  const [item] = (await bookingsApi.getBookingsById(other.id)).data;
  const findField = () => screen.queryByLabelText("Lekarz zadzwoni pod numer:");
  await act(async () => navigate("HomeBookingFuture", { item }));
  await screen.findAllByText(other.services[0].name);
  expect(findField()).toBeNull();
  await act(async () => goBack());
  expect(findField()).toBeVisible();
});

test("a past visit that lies above one to come stays there", async () => {
  await open();
  const [{ id }] = visitsOf("Archived");
  await act(async () => navigate("HomeBookingArchival", { bookingId: id }));
  await screen.findByText("Zalecenia");
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ bookingId: id });
});

test("a survey can lead on to a search for whom it was about, and closes only itself for it", async () => {
  await act(async () => navigate("HomeBookingSurvey", { accountId: JAN, source: "https://ankieta.test" }));
  const { shouldLoad } = screen.getByTestId("survey").props;
  await act(async () => openBesides("PersonnelDetails", { accountId: JAN, personnelId: 1 }));
  await act(async () => shouldLoad({ url: "https://portal.zel.test/FiltersSearch?serviceId=509" }));
  expect(routes()).toEqual(["HomeMenu", "PersonnelDetails", "FiltersSearch"]);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ accountId: JAN, fromAddService: false, serviceId: 509 });
});

test("the end of a survey leads back to its visit, however often it is told", async () => {
  await open();
  await act(async () => navigate("HomeBookingSurvey", { accountId: undefined, source: "https://ankieta.test" }));
  const end = () => act(async () => screen.getByTestId("survey").props.shouldLoad({ url: "https://portal.zel.test/" }));
  await end();
  await end();
  await waitFor(() => expect(routes()).not.toContain("HomeBookingSurvey"));
  await act(() => delay(100));
  expect(routes()).toEqual(["HomeMenu", "HomeBookingFuture"]);
});

test("questions that have been answered aren't asked at home again, whoever's visits are shown there", async () => {
  const { accountStore, dashboardStore } = app.stores;
  await dashboardStore.getForYou();
  const preparations = () => dashboardStore.tasks.filter(({ title }) => title === "Przygotuj się do wizyty");
  const [{ buttonLink, id }] = preparations();
  accountStore.chooseAccount(accountStore.subAccounts[0]);
  await act(async () => navigate("HomeBookingSurvey", { accountId: undefined, source: String(buttonLink) }));
  await fetch(String(buttonLink), { method: "POST", body: JSON.stringify({ reason: "Wysypka" }) });
  await act(async () => screen.getByTestId("survey").props.onLoadEnd());
  await waitFor(() => expect(preparations().map((card) => card.id)).not.toContain(id));
  await fireEvent.press(screen.getByRole("button", { name: "Wróć" }));
  await waitFor(() => expect(routes()).toEqual(["HomeMenu"]));
  expect(app.shownAlert()).toBeUndefined();
});

test("the number that the doctor calls changes only when the patient changes it and the backend takes it", async () => {
  const changes = () => app.backend.requests.entries.filter(({ method }) => method !== "GET");
  const visit = await open({ phoneToContact: "501200301" }, "Call");
  await pressText("zmień");
  await pressText("Zapisz zmiany");
  await screen.findByText("+48 501 200 301");
  expect(changes()).toEqual([]);

  app.backend.faults.add({ path: "/booking/v1/bookings", status: 500, times: 1 });
  await pressText("zmień");
  await fireEvent.changeText(screen.getByLabelText("Lekarz zadzwoni pod numer:"), "600700800");
  await pressText("Zapisz zmiany");
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect(screen.getByDisplayValue("600700800")).toBeTruthy();
  await pressText("Zapisz zmiany");
  await screen.findByText("Numer telefonu został zmieniony");
  await screen.findByText("+48 600 700 800");
  expect(visit.phoneToContact).toBe("600700800");
});

test("a number that has just been changed stays when an answer comes late that still has the old one", async () => {
  await open({ phoneToContact: "501200301" }, "Call");
  const letGo = app.holdAnswers("/Bookings", 1);
  await act(async () => void refresh());
  await pressText("zmień");
  await fireEvent.changeText(screen.getByLabelText("Lekarz zadzwoni pod numer:"), "600700800");
  await pressText("Zapisz zmiany");
  await screen.findByText("+48 600 700 800");
  await act(letGo);
  screen.getByText("+48 600 700 800");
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

test("a visit whose day isn't known isn't offered to the calendar", async () => {
  await open({ startTime: "0001-01-01T00:00:00" });
  await screen.findByText("Zmień termin");
  expect(screen.queryByText("Dodaj przypomnienie w kalendarzu")).toBeNull();
});

describe("when the time to pay is over by the clock", () => {
  /** The app has read of the visit while there was time. */
  const openOldCart = async (now: Partial<Held>) => {
    const unpaid = { bookingStatus: "Cart", onlinePayStatus: "NotInitiated", autoCancelTime: 0 } as const;
    const [held] = visitsOf("Planned");
    Object.assign(held, unpaid, { person: { id: JAN } });
    const [known] = (await bookingsApi.getBookingsById(held.id)).data;
    const bookingTime = inMinutes(-20);
    Object.assign(held, { autoCancelTime: 15, bookingTime, ...now });
    await act(async () => navigate("HomeBookingFuture", { item: { ...known, autoCancelTime: 15, bookingTime } }));
  };

  test.each<[string, Partial<Held>, string]>([
    ["been paid for", { bookingStatus: "Planned", onlinePayStatus: "Paid" }, "Zmień termin"],
    ["its payment confirmed soon", { onlinePayStatus: "Verification" }, "Przetwarzamy Twoją płatność"],
  ])("a visit that has %s isn't called cancelled", async (_, now, words) => {
    await openOldCart(now);
    await screen.findByText(words);
    expect(app.shownAlert()).toBeUndefined();
  });

  test("one whose payment was begun in time isn't either, as it may still arrive", async () => {
    await openOldCart({ onlinePayStatus: "Initiated" });
    await waitFor(() => expect(app.shownAlert()).toContain("nie płać drugi raz"));
  });

  test("one that is gone is, and another one can be looked for", async () => {
    await openOldCart({});
    await waitFor(() => expect(app.shownAlert()).toBe("Wizyta została anulowana."));
    await act(() => app.pressAlertButton(1));
    expect([app.shownAlert(), routes()]).toEqual([undefined, ["HomeMenu", "FiltersSearch"]]);
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ accountId: JAN });
  });

  test("one that is gone leaves, and not what a message has opened above it", async () => {
    await openOldCart({});
    await waitFor(() => expect(app.shownAlert()).toBe("Wizyta została anulowana."));
    await act(async () => openBesides("PersonnelDetails", { accountId: JAN, personnelId: 1 }));
    await act(() => app.pressAlertButton(0));
    expect(routes()).toEqual(["HomeMenu", "PersonnelDetails"]);
  });
});

test.each([
  ["over by now is shown as such", "Realized", "Wizyta zakończona"],
  ["cancelled isn't shown any more", "Unrealized", "Nie ma już takiej wizyty. Być może została anulowana."],
  ["gone isn't shown any more", undefined, "Nie ma już takiej wizyty. Być może została anulowana."],
] as const)("a visit that is %s", async (_, archivalType, words) => {
  const { bookingStore } = app.stores;
  await bookingStore.getBookings(BookingStatus.PLANNED);
  const visit = await open();
  if (archivalType) Object.assign(visit, { bookingStatus: "Archived", archivalType });
  else app.backend.data.bookings = [];
  await act(refresh);
  await screen.findByText(words);
  expect(screen.queryByText("Anuluj wizytę")).toBeNull();
  await waitFor(() => expect(bookingStore.findBooking(({ id }) => id === visit.id)).toBeUndefined());
});

test("a past visit shows its own advice, or that it didn't come", async () => {
  const [visit, other] = visitsOf("Archived");
  visit.services[0].serviceGroup = "VideoCall";
  await forgetProfile(app.stores.authStore);
  await act(async () => navigate("HomeBookingArchival", { bookingId: visit.id }));
  await screen.findByText(/Mierz ciśnienie/);
  expect(screen.queryByText("Jak przygotować się do wideokonsultacji?")).toBeNull();
  app.backend.faults.add({ path: "/Advice", status: 500, times: 1 });
  await act(async () => navigate("HomeBookingArchival", { bookingId: other.id }));
  await screen.findByText("Nie udało się wczytać zaleceń.");
  expect(screen.queryByText(/Mierz ciśnienie/)).toBeNull();
  await pressText("Spróbuj ponownie");
  await screen.findByText("Zalecenia");
});

test("a visit that was cancelled ahead says so in the history, and promises no advice", async () => {
  const [visit] = visitsOf("Planned");
  Object.assign(visit, { bookingStatus: "Archived", archivalType: "Unrealized" });
  await act(async () => navigate("HomeBookingArchival", { bookingId: visit.id }));
  await screen.findByText("Wizyta została anulowana");
  expect(screen.queryByText("Zalecenia")).toBeNull();
});

test("a prescription that can't be shown leaves a past visit its other ones", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const results = [
    { id: 1, drugs: [{ id: 1, dose: {} }] },
    { id: 2, accessCode: "4321" },
  ];
  app.backend.faults.add({ path: "/Prescriptions", body: { results } });
  await act(async () => navigate("HomeBookingArchival", { bookingId: visitsOf("Archived")[0].id }));
  await screen.findByText("4321");
  expect(screen.getAllByText("Tej pozycji nie udało się pokazać.")).toHaveLength(1);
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
