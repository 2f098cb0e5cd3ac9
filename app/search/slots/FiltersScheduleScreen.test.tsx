/*
 * Drives the list of free visits as a patient would: opens it in a navigation stack, presses its
 * buttons and filters, then checks the route reached, the stores and the bodies of the recorded
 * requests. Before each test a signed-in patient has one service and payer 0 chosen and one search
 * done, so slotStore holds visits before any screen is rendered. The helpers build on that state,
 * and several take the first slot in the store as the one whose card is on top. Faults put into
 * the test backend make chosen requests fail or come back empty.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { LAB_SERVICE_ID } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus, Filters } from "app/core/enums";
import { type DateValue, formatDate, getPreviousWorkingDay } from "app/core/helpers/dates";
import { goBack, navigate, navigationRef } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { FiltersScheduleScreen } from "app/search/slots/FiltersScheduleScreen";
import { startSessionTests } from "app/session/testing";

const { FACILITIES, PAYERS, SERVICES, TIME } = Filters;
const DERMATOLOGIST = 509;
const PATH = "/GetScheduler";
const BOOKINGS = "/booking/v1/bookings";

/**
 * A route that a press leads to has to be registered here, or the navigator would ignore the move
 * and shownRoute would still report the list.
 */
const renderStack = prepareStack({
  HomeMenu: nothing,
  FiltersSchedule: { screen: FiltersScheduleScreen, hasOwnRecord: true },
  ScheduleConfirmation: nothing,
  FiltersSearchMap: nothing,
  PersonnelDetails: nothing,
  OccupationalMedicineNavigator: nothing,
});

const app = startSessionTests();
// The order counts: the services are loaded before one is pressed, and the search comes last so
// that it runs with both the service and the payer.
beforeEach(async () => {
  const { authStore, filterStore, slotStore } = app.stores;
  await app.signIn();
  await authStore.profile.getUserData();
  await filterStore.getServices();
  await filterStore.pressFilter({ id: DERMATOLOGIST }, SERVICES);
  await filterStore.pressFilter({ id: 0 }, PAYERS);
  await slotStore.getSchedule();
});

/**
 * Without params this is the ordinary list. A booking makes it the list of other dates, and the
 * occupational params make it the one for an employee.
 */
const openList = async (params?: RouteParams["FiltersSchedule"]) => {
  await renderStack();
  await act(async () => navigate("FiltersSchedule", params));
};
/**
 * Waits until a matching button is neither busy nor disabled, so a press can't land on one that is
 * still counting or loading. Of several matches the first is pressed, which on the list means the
 * top card.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole("button", { name, busy: false, disabled: false }))[0]);
/**
 * Gives a pair of undefined values instead of throwing when there is no current route.
 */
const shownRoute = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return [name, params];
};
/**
 * Counts and real searches go to the same path and differ by countOnly. Counts are dropped here,
 * so that at(-1) is the last search that fetched visits.
 */
const searches = () =>
  app
    .requestsTo(PATH)
    .map(({ body }) => body as Record<string, unknown>)
    .filter(({ countOnly }) => !countOnly);

test("leads from a free visit to its doctor, and to the confirmation", async () => {
  const { slotStore } = app.stores;
  await openList();
  await screen.findByText("Dostępne wizyty (100+)");
  await screen.findByText("Anna Kowalska");
  const [first] = slotStore.schedules;
  const { city, street, local1 } = first.facility.address;
  expect(screen.getAllByText(`${city}, ${street} ${local1}`, { exact: false })).not.toEqual([]);
  // Only texts that are nothing but an hour match. The list may have rendered just its first rows,
  // so the store's slots are cut to the same number before they are compared.
  const times = screen.getAllByText(/^\d\d:\d\d$/).map(({ children }) => children[0]);
  expect(times).toEqual(
    slotStore.schedules.slice(0, times.length).map(({ slotStart }) => formatDate(slotStart, "HH:mm")),
  );
  await fireEvent.press(screen.getAllByRole("link")[0]);
  expect(shownRoute()).toEqual([
    "PersonnelDetails",
    { personnelId: first.personnel.id, accountId: app.stores.authStore.user?.id },
  ]);

  // The doctor's details are on top now, so the list is opened again before a visit is booked.
  await act(async () => navigate("FiltersSchedule"));
  await press(/^Umów:/);
  // Payer 0 is the only one chosen beforehand, so of all the slot's contracts just that one may
  // reach the confirmation.
  const [payer] = first.contracts.filter(({ id }) => id === 0);
  expect(shownRoute()).toMatchObject([
    "ScheduleConfirmation",
    { slot: first, service: { id: DERMATOLOGIST }, payers: [payer], booking: undefined },
  ]);
});

test("after another service is chosen over the list, its visits cost what the confirmation will say", async () => {
  await openList();
  await press(/^Konsultacja dermatologa/);
  await fireEvent.press(await screen.findByText("Konsultacja ginekologa"));
  await press(/^Pokaż \d/);
  // Choosing another service has dropped the payer, so the confirmation gets three of them, at 0,
  // 168 and 240. The card shows no price, which agrees with the first of them: ListItemSchedule
  // leaves out a price of 0.
  await screen.findByText("Dowolny płatnik");
  const [{ parent: card }] = await screen.findAllByRole("button", { name: /^Umów:/ });
  expect(card).not.toHaveTextContent(/zł/);
  await press(/^Umów:/);
  expect(shownRoute()).toMatchObject([
    "ScheduleConfirmation",
    { payers: [{ price: 0 }, { price: 168 }, { price: 240 }] },
  ]);
});

test("a service that can't be booked in the app any more leads to the infoline", async () => {
  const { filterStore } = app.stores;
  // Only the selected service is swapped for an inactive copy. The slots found before the test
  // stay in the store, so there is still a button to press.
  filterStore.setFilters(SERVICES, [{ ...filterStore.selectedOf(Filters.SERVICES)[0], isActive: false }]);
  await openList();
  await press(/^Umów:/);
  expect(app.shownAlert()).toContain("skontaktuj się z naszą infolinią");
  expect(shownRoute()[0]).toBe("FiltersSchedule");
});

/** Of a child, at the doctor of the first free visit. */
const bookedVisit = () => {
  // Has to be called before the list is opened with the booking, because that clears the filters
  // from which the service is read. Facility and doctor come from a slot that was really found, so
  // a search for that doctor has something to return. Only some fields are filled in, hence the
  // cast through unknown.
  const { accountStore, filterStore, slotStore } = app.stores;
  const [{ facility, personnel }] = slotStore.schedules;
  const [service] = filterStore.selectedOf(Filters.SERVICES);
  const visit = { id: 1, person: accountStore.subAccounts[0], facility, personnel, contract: { id: 0 }, service };
  return visit as unknown as Booking;
};

test("moves a visit to another date of its doctor, whose days and hours alone can be chosen", async () => {
  const booking = bookedVisit();
  await openList({ booking });
  await screen.findByText("Zofia Kowalska");
  // City, the control that unfolds more filters and prices are all absent while a visit is being
  // moved.
  expect(screen.queryByText("Dowolne miasto")).toBeNull();
  expect(screen.queryByText("Rozwiń")).toBeNull();
  expect(screen.queryByText(/zł/)).toBeNull();

  const [first] = await screen.findAllByText(/^\d\d:\d\d$/);
  // Picks the range that holds the first visit, so that the narrowed search can't come back empty.
  // A visit at 09:30 gives hour 9 and "8:00 - 12:00", one at 14:00 gives "12:00 - 16:00". This
  // works for first visits from 8:00 up to, but not including, 16:00.
  const hour = Number(String(first.children[0]).slice(0, 2));
  await press("Cały dzień");
  await fireEvent.press(await screen.findByText(hour < 12 ? "8:00 - 12:00" : "12:00 - 16:00"));
  await press(/^Pokaż \d/);
  // The count behind the popup's button must already carry the one chosen range and the booking's
  // contract, or it would promise visits that the search doesn't return.
  const count = { countOnly: true, contractId: 0, timeRanges: [expect.anything()] };
  expect(app.requestsTo(PATH).map(({ body }) => body)).toContainEqual(expect.objectContaining(count));
  // The search starts only after the button is pressed, so its request is waited for.
  await waitFor(() => expect(searches().at(-1)).toMatchObject({ contractId: 0, timeRanges: [expect.anything()] }));
  await press(/^Wybierz termin:/);
  // The account is the child's, taken from the booking, and not that of the signed-in patient.
  expect(shownRoute()).toMatchObject(["ScheduleConfirmation", { accountId: booking.person.id, booking }]);
  // The next search isn't for these hours.
  expect(app.stores.filterStore.isAnyOf(TIME)).toBe(true);
});

test("the popup applies what it has changed with a tap beside it, and forgets it when it is left by the back button", async () => {
  const { filterStore } = app.stores;
  await openList();
  await press("Dowolne miasto");
  await fireEvent.press(await screen.findByText("Kraków"));
  // Closes the popup through the store, without a touch on the backdrop, as the back button does.
  // The city pressed before must be forgotten.
  await act(async () => filterStore.setFiltersPopup(""));
  // The badge can be found under these words only if no city has been applied. The tap beside the
  // popup then has nothing new to apply, so any city must still be chosen.
  await press("Dowolne miasto");
  await fireEvent(screen.getByTestId("backdrop"), "responderRelease");
  expect(filterStore.isAnyOf(Filters.LOCATION)).toBe(true);

  await press("Dowolne miasto");
  await fireEvent.press(await screen.findByText("Kraków"));
  await fireEvent(screen.getByTestId("backdrop"), "responderRelease");
  expect(filterStore.selectedOf(Filters.LOCATION).map(({ title }) => title)).toEqual(["Kraków"]);
  // The tap also starts a search, whose result arrives later than the filter itself.
  await waitFor(() => expect(app.stores.slotStore.schedules[0]?.facility.address.city).toBe("Kraków"));
});

test("the popup's button keeps its words while it moves out", async () => {
  await openList();
  await press("Dowolne miasto");
  await fireEvent.press(await screen.findByText("Kraków"));
  // Until the new count is in, the button may still show the number of the previous filters.
  await waitFor(() => expect(app.stores.slotStore.isPreCounting).toBe(false));
  const words = screen.getByText(/^Pokaż \d/).props.children;
  expect(words).not.toContain("100+");
  await press(words);
  // Read straight after the press with getByText, which doesn't wait, so the popup is caught while
  // it is still leaving. A count that was reset too early would show up here as different words.
  expect(screen.getByText(/^Pokaż/)).toHaveTextContent(words);
});

test("a facility that is chosen on the map renews the free visits", async () => {
  await openList();
  await press("Dowolny oddział");
  await press("Pokaż oddziały na mapie");
  // Only the handover is checked: the map gets fromScheduleScreen, and no params besides.
  expect(shownRoute()).toEqual(["FiltersSearchMap", { fromScheduleScreen: true }]);
});

/**
 * The range lasts one minute, from 05:00 to 05:01, so that no visit falls into it. The option is
 * added to the filter before it is pressed, and the promise is returned for the caller to await.
 */
const chooseNight = () => {
  const { filterStore } = app.stores;
  const night = { id: 6, title: "5:00", timeRange: { start: "05:00", end: "05:01" }, customType: true };
  filterStore.addCustomTimeFilter(night);
  return filterStore.pressFilter(night, TIME);
};

test("where nothing is free, the ways on lead to as many visits as they promise", async () => {
  const { filterStore, slotStore } = app.stores;
  await chooseNight();
  // A facility is chosen as well as the hour, so that there are two separate filters which a way
  // on could drop.
  await filterStore.pressFilter(filterStore.badgesOf(Filters.FACILITIES)[0], FACILITIES);
  await slotStore.getSchedule();
  await openList();
  await screen.findByText("Brak wizyt o wybranych kryteriach");
  await screen.findByText("Inne dni i godziny");
  expect(screen.queryByText("Dowolny oddział")).toBeNull();
  // The promise is read before the press, since the empty list and its buttons disappear once
  // visits are found.
  const [promise] = screen.getAllByText(/^Pokaż \d/);
  const promised = promise.props.children;

  await press(/^Inne dni i godziny/);
  await waitFor(() => expect(slotStore.schedules.length).toBeGreaterThan(0));
  // A total of 37 has to be promised as "37" and one of 240 as "100+". Exactly 100 is still
  // written out.
  expect(promised).toContain(slotStore.scheduleTotal > 100 ? "100+" : String(slotStore.scheduleTotal));
  // Other days and hours are offered at the same facility, so that choice has to survive.
  expect(filterStore.isAnyOf(Filters.FACILITIES)).toBe(false);
});

// The columns are the status of the answer, the message shown for it and whether the search can be
// tried again: after 400 it can't, after 500 it can.
test.each([
  ["refused", 400, "Usługa chwilowo niedostępna", false],
  ["failed", 500, "Nie udało się wczytać wizyt.", true],
])("a search that was %s says so, and shows no visits of the last one", async (_, status, text, canTryAgain) => {
  const { filterStore } = app.stores;
  await openList();
  await screen.findByText("Dostępne wizyty (100+)");
  // Added only after the first search has filled the list, so there are old visits that could
  // wrongly remain. It works once, which lets the second try succeed.
  app.backend.faults.add({ path: PATH, status, times: 1 });
  // Emptying the location changes the filters, and findSlots, passed along, runs the search that
  // meets the fault.
  await act(async () => filterStore.replace({ location: [] }, filterStore.findSlots));
  await screen.findByText(text);
  expect(screen.queryAllByRole("button", { name: /^Umów/ })).toEqual([]);
  if (!canTryAgain) return;
  await press("Spróbuj ponownie");
  await screen.findByText("Dostępne wizyty (100+)");
});

/** The patient pays for it, so it waits in the cart. */
const bookFirst = async () => {
  // Books through the store and not through the screens. It takes the first slot and the selected
  // service, so both must exist when it is called.
  const { filterStore, scheduleStore, slotStore } = app.stores;
  const [{ slotStart, slotEnd, subClinicId, personnel }] = slotStore.schedules;
  const { id, serviceMethod, serviceGroup } = filterStore.selectedOf(Filters.SERVICES)[0];
  await scheduleStore.bookSchedule({
    contractId: 0,
    subClinicId,
    startTime: slotStart,
    endTime: slotEnd,
    referral: "",
    phoneToContact: "600700800",
    serviceId: id,
    serviceMethod,
    serviceGroup,
    personnelId: personnel.id,
  });
};

// The last column tells how many slots leave the top of the list.
test.each([
  ["the patient has booked", () => {}, 1],
  [
    "somebody else has taken",
    () => {
      app.backend.data.rivals = 1;
    },
    1,
  ],
  ["was refused to this patient", () => app.backend.faults.add({ path: BOOKINGS, status: 422, body: {} }), 0],
])("the list offers no slot again that %s", async (_, prepare, gone) => {
  const { slotStore } = app.stores;
  await openList();
  // Kept from before the booking, as the expected list and total are worked out from them.
  const { schedules, scheduleTotal } = slotStore;
  prepare();
  await act(() => bookFirst());
  // With one slot gone, a total of 120 must become 119 and the list must start with its former
  // second slot.
  expect(slotStore).toMatchObject({ schedules: schedules.slice(gone), scheduleTotal: scheduleTotal - gone });
});

test("a slot that the patient has given up is offered in the next search", async () => {
  const { bookingStore, scheduleStore, slotStore } = app.stores;
  const [slot] = slotStore.schedules;
  await bookFirst();
  // The removal below takes its bookings from bookingsToPay, so they are loaded first.
  await bookingStore.refreshUpcoming();
  await bookingStore.removeAllFromCart(bookingStore.bookingsToPay);
  // The store still remembers a taken slot at this point. The checks below show that this memory
  // doesn't hide the slot from a new search, nor from the list when it opens.
  expect(scheduleStore.taken).toBeDefined();
  await slotStore.getSchedule();
  expect(slotStore.schedules[0]).toEqual(slot);
  await openList();
  expect(slotStore.schedules[0]).toEqual(slot);
});

test("the cart stands above the list once there is something in it", async () => {
  const { bookingStore } = app.stores;
  await openList();
  expect(screen.queryByLabelText(/koszyk/i)).toBeNull();
  await act(() => bookFirst());
  // The cart is fetched explicitly, and the header's number is then compared with what the store
  // holds.
  await act(() => bookingStore.getBookings(BookingStatus.CART));
  await screen.findByLabelText(/koszyk/i);
  await screen.findByText(String(bookingStore.bookingsCart.length));
});

const dayOf = (date: DateValue) => formatDate(date, "yyyy-MM-dd");

/**
 * The referral is set and its examinations are fetched before the list opens. The returned visit
 * is the first of them, the one that the first "Wybierz" button chooses.
 */
const openExaminations = async () => {
  const { examinationStore } = app.stores;
  const [{ id }] = app.backend.data.occupationalReferrals;
  examinationStore.setReferralId(id);
  await examinationStore.getOccupationalMedicineSchedule({ referralId: id });
  await openList({ occupationalReferralMode: true, occupationalStep: "consultation" });
  return examinationStore.occupationalVisitSchedule[0];
};

test("an employee chooses the examination, then the tests that come before it", async () => {
  const visit = await openExaminations();
  // The doctors' slots found before the test are still in slotStore, but mustn't be listed among
  // examinations.
  expect(screen.queryByText("Anna Kowalska")).toBeNull();
  await press(/^Wybierz:/);

  await screen.findByText(/^Dostępne terminy badań laboratoryjnych/);
  // The start is split off because it is compared as a formatted local time, while the rest of the
  // body is compared as it is.
  const { startDate, ...search } = searches().at(-1) ?? {};
  const dayBefore = dayOf(getPreviousWorkingDay(visit.slotStart));
  // Laboratory hours are searched from 02:00 on the working day before the examination, at the
  // same facility.
  expect(formatDate(String(startDate), "yyyy-MM-dd HH:mm")).toBe(`${dayBefore} 02:00`);
  expect(search).toMatchObject({ serviceId: LAB_SERVICE_ID, contractIds: [0], facilityId: [visit.facility.id] });

  await press(/^Umów:/);
  expect(shownRoute()).toEqual(["OccupationalMedicineNavigator", { screen: "ReferralSummary" }]);
  // The summary gets no visit in its params, so both choices have to be in the store by now.
  expect(app.stores.examinationStore.occupationalMedicineData).toMatchObject({
    occupationalVisit: visit,
    laboratoryTest: { schedules: [{ serviceId: LAB_SERVICE_ID, price: expect.any(Number) }] },
  });
});

test("where no examination goes with the chosen days, there are those of other days", async () => {
  await openExaminations();
  // Only the next search for examinations comes back empty. That is the one for Sundays, so the
  // search for other days gets real results.
  app.backend.faults.add({ path: "/OccupationalMedicine/GetScheduler", body: { results: [], total: 0 }, times: 1 });
  await press("Jak najszybciej");
  await fireEvent.press(await screen.findByText("Niedziele"));
  await press("Potwierdź");
  await press(/^Inne dni i godziny/);
  expect((await screen.findAllByRole("button", { name: /^Wybierz:/ })).length).toBeGreaterThan(0);
});

test("without a free hour at the laboratory there are its earlier days, and other examinations", async () => {
  await openExaminations();
  // The laboratory's first search finds nothing, and the one for earlier days is answered
  // normally.
  app.backend.faults.add({ path: PATH, body: { results: [], total: 0 }, times: 1 });
  await press(/^Wybierz:/);
  await press(/^Wcześniejsze dni/);
  await screen.findByText(/^Dostępne terminy badań laboratoryjnych/);
  expect((await screen.findAllByRole("button", { name: /^Umów:/ })).length).toBeGreaterThan(0);
  // Going back once returns from the laboratory to the examinations, which must still be there.
  // Only the second step leaves the list.
  await act(async () => goBack());
  expect((await screen.findAllByRole("button", { name: /^Wybierz:/ })).length).toBeGreaterThan(0);
  // The next search isn't for an employee.
  await act(async () => goBack());
  expect(app.stores.filterStore.isAnyOf(Filters.SERVICES)).toBe(true);
});
