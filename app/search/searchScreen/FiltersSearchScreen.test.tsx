import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { when } from "mobx";
import { AccessibilityInfo } from "react-native";
import { COORDINATED_CARE_SERVICE_ID } from "app/core/constants";
import { Filters } from "app/core/enums";
import { parseISODate } from "app/core/helpers/dates";
import { delay } from "app/core/helpers/timing";
import { goBack, navigate, navigationRef, openBesides } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack, press, pressText, shownRoute } from "app/core/navigation/testing";
import { FiltersSearchScreen } from "app/search/searchScreen/FiltersSearchScreen";
import { forgetProfile, startSessionTests } from "app/session/testing";
import { facilities } from "backend/data/catalogue/facilities";
import { findService, type Service, services } from "backend/data/catalogue/services";
import { findSubClinics } from "backend/data/catalogue/subClinics";

const DERMATOLOGIST = 509;
const CARDIOLOGIST = 901;
const SURGEON = 1024;
const servicesByPhone = services.filter(({ isActive }) => !isActive);

const renderStack = prepareStack({
  HomeMenu: nothing,
  Referrals: nothing,
  FiltersSearch: { screen: FiltersSearchScreen, hasOwnAccount: true },
  FiltersSchedule: nothing,
  ScheduleCart: nothing,
  FiltersServiceTriage: nothing,
});

const app = startSessionTests();
beforeEach(async () => {
  await app.signIn();
  await app.stores.authStore.profile.getUserData();
});

const openSearch = async (
  params?: Partial<RouteParams["FiltersSearch"]>,
  from: "HomeMenu" | "Referrals" = "HomeMenu",
) => {
  await renderStack(from);
  await act(async () => navigate("FiltersSearch", { accountId: undefined, ...params }));
};
const question = () => screen.queryByText("Dla kogo umawiasz wizytę?");
/** Once the visits are counted. */
const findSlotsButton = () => screen.findByRole("button", { name: /^Pokaż \d/, busy: false });
const chosenService = () => app.stores.filterStore.selectedOf(Filters.SERVICES)[0]?.id;

test("nobody is offered a service before it is known who can pay for it", async () => {
  await forgetProfile(app.stores.authStore);
  await openSearch();
  await act(() => when(() => app.stores.filterStore.isServicesReady));
  expect(screen.queryByText("Konsultacja dermatologa")).toBeNull();
  await press("Spróbuj ponownie");
  await pressText("Zofia Kowalska");
  await pressText("Konsultacja dermatologa");
  await screen.findByText(/^Abonament/);
});

test("what a link has chosen waits until it is known for whom the visit is", async () => {
  await openSearch({ serviceId: DERMATOLOGIST });
  await act(() => when(() => app.stores.filterStore.isServicesReady));
  expect([Boolean(question()), chosenService()]).toEqual([true, undefined]);

  await pressText("Zofia Kowalska");
  await waitFor(() => expect(chosenService()).toBe(DERMATOLOGIST));
  expect(app.stores.filterStore.patient?.firstName).toBe("Zofia");
  await screen.findByText(/Pokaż \d+/);
  expect(question()).toBeNull();
});

test("the chosen service is the first of its row, also after an earlier search", async () => {
  await openSearch({ utm_source: "mail", serviceId: CARDIOLOGIST });
  await waitFor(() => expect(chosenService()).toBe(CARDIOLOGIST));
  await act(async () => goBack());
  await act(async () =>
    navigate("FiltersSearch", { accountId: undefined, utm_source: "mail", serviceId: DERMATOLOGIST }),
  );
  await waitFor(() => expect(chosenService()).toBe(DERMATOLOGIST));
  expect(screen.getAllByText(/^Konsultacja/)[0]).toHaveTextContent("Konsultacja dermatologa");
});

test("listeners are told how many visits a choice leaves", async () => {
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  await openSearch({ utm_source: "mail", serviceId: DERMATOLOGIST });
  await waitFor(() => expect(say).toHaveBeenLastCalledWith("Pokaż 100+ wizyt", { queue: true }));
  // Specialists rest on Sundays.
  await pressText("Niedziele");
  await waitFor(() => expect(say).toHaveBeenLastCalledWith("Brak wizyt o wybranych kryteriach", { queue: true }));
});

test("a link's facility and the patient's own hours are chosen until the patient starts afresh", async () => {
  const { filterStore } = app.stores;
  const [{ id: facilityId }] = facilities;
  await openSearch({ utm_source: "mail", serviceId: DERMATOLOGIST, facilityId });
  await waitFor(() => expect(filterStore.selectedOf(Filters.FACILITIES)).toMatchObject([{ id: facilityId }]));
  await screen.findByText(/Pokaż \d+/);
  await fireEvent.press(screen.getByLabelText("Wybierz godziny"));
  const [start] = screen.container.queryAll(({ type }) => type === "Clock");
  await fireEvent(start, "confirm", parseISODate("2027-07-01T09:05"));
  await pressText("Wybierz");
  expect(filterStore.selectedOf(Filters.TIME)).toMatchObject([{ timeRange: { start: "09:05", end: "23:59" } }]);
  await pressText("Wyczyść");
  expect(Object.values(filterStore.currentFilters).flat()).toEqual([]);
});

test("what a link has still to choose when the patient leaves is chosen on the way back", async () => {
  const { accountStore, filterStore } = app.stores;
  accountStore.chooseAccount(accountStore.subAccounts[0]);
  const [{ id: facilityId }] = facilities;
  app.backend.faults.add({ path: "/Facilities", delayMs: 200 });
  await openSearch({ serviceId: DERMATOLOGIST, facilityId });
  await waitFor(() => expect(app.requestsTo("/Facilities")).not.toEqual([]));
  await act(async () => navigate("FiltersSchedule"));
  await act(() => delay(500));
  expect(filterStore.selectedOf(Filters.FACILITIES)).toEqual([]);
  await act(async () => goBack());
  await waitFor(() => expect(filterStore.selectedOf(Filters.FACILITIES)).toMatchObject([{ id: facilityId }]));
});

test("a link's doctor who couldn't be looked up isn't replaced by all others, but looked up again", async () => {
  const { filterStore } = app.stores;
  const [{ doctor }] = findSubClinics(findService(DERMATOLOGIST) as Service, ["Prv"], {});
  app.backend.faults.add({ path: "/Personnel", status: 500 });
  await openSearch({ utm_source: "mail", serviceId: DERMATOLOGIST, personnelId: doctor.id });
  const again = await screen.findByText("Spróbuj ponownie");
  expect(chosenService()).toBeUndefined();
  app.backend.faults.clear();
  await fireEvent.press(again);
  await screen.findByText(/Pokaż \d+/);
  expect(filterStore.selectedOf(Filters.PERSONNEL)).toMatchObject([{ id: doctor.id }]);
});

test("who looks at everybody's records above a search isn't asked there for whom it is", async () => {
  const { allFilterAccounts, chooseAccount, subAccounts } = app.stores.accountStore;
  chooseAccount(subAccounts[0]);
  await openSearch();
  await act(async () => navigate("FiltersSchedule"));
  await act(async () => chooseAccount(allFilterAccounts[0]));
  expect(screen.queryByText("Dla kogo umawiasz wizytę?", { includeHiddenElements: true })).toBeNull();
});

test("who is asked for whom the visit is doesn't see the last search behind the question", async () => {
  const { allFilterAccounts, chooseAccount } = app.stores.accountStore;
  const countSeen = () => screen.queryAllByText(/dermatologa|Pokaż/, { includeHiddenElements: true }).length;
  await openSearch({ utm_source: "mail", serviceId: DERMATOLOGIST });
  await screen.findByText(/Pokaż \d+/);
  await act(async () => goBack());
  chooseAccount(allFilterAccounts[0]);
  await act(async () => navigate("FiltersSearch", { accountId: undefined }));
  expect([Boolean(question()), countSeen()]).toEqual([true, 0]);
  await fireEvent(screen.getByLabelText("Dla kogo umawiasz wizytę?"), "requestClose");
  expect([Boolean(question()), countSeen()]).toEqual([false, 2]);
});

test("the search goes on for the patient when the question is closed, until a visit is to be booked anew", async () => {
  await openSearch({ serviceId: DERMATOLOGIST });
  await fireEvent(await screen.findByLabelText("Dla kogo umawiasz wizytę?"), "requestClose");
  await waitFor(() => expect(chosenService()).toBe(DERMATOLOGIST));
  await act(async () => navigate("FiltersSearch", { accountId: undefined }));
  expect(question()).toBeVisible();
});

const MESSAGE = expect.stringContaining("nie kwalifikuje się do Opieki Koordynowanej");

test.each([
  ["a link into the app is for the account's owner", { utm_source: "mail" }, "Anna", "Anna", undefined],
  ["coordinated care is for who is in it", { checkCoordinatedCareEligibility: true }, "Zofia", "Zofia", undefined],
  ["without anybody in coordinated care", { checkCoordinatedCareEligibility: true }, "", "Anna", MESSAGE],
])("nobody is asked for whom the visit is when that is clear: %s", async (_, params, patient, firstName, alert) => {
  const { authStore, filterStore } = app.stores;
  const [owner, ...linkedAccounts] = authStore.allUsers.map((user) => ({
    ...user,
    coordinatedCareServiceId: user.firstName === patient ? COORDINATED_CARE_SERVICE_ID : undefined,
  }));
  authStore.setProfile({ ...owner, linkedAccounts });
  await openSearch(params);
  await screen.findByText("Konsultacja dermatologa");
  expect([question(), filterStore.patient?.firstName, app.shownAlert()]).toEqual([null, firstName, alert]);
});

test("a search from a referral leads to free visits for it, and the next search to others", async () => {
  const { filterStore } = app.stores;
  const showSlots = async () => {
    await press(/^Pokaż \d/);
    await waitFor(() => expect(shownRoute()).toBe("FiltersSchedule"));
  };
  await openSearch({ utm_source: "mail", serviceId: DERMATOLOGIST, referralId: 77 }, "Referrals");
  await showSlots();
  expect(filterStore.referralFor(DERMATOLOGIST)).toBe(77);

  await act(async () =>
    navigate("FiltersSearch", { accountId: undefined, utm_source: "mail", serviceId: DERMATOLOGIST, referralId: 78 }),
  );
  await screen.findByText(/Pokaż \d+/);
  await act(async () => navigate("Referrals"));
  await act(async () => navigate("HomeMenu"));
  await act(async () => navigate("FiltersSearch", { accountId: app.stores.authStore.user?.id }));
  await showSlots();
  expect(filterStore.referralFor(DERMATOLOGIST)).toBeUndefined();
});

test("free visits for one more service lead back to its search", async () => {
  await openSearch();
  await act(async () => navigate("FiltersSchedule"));
  await act(async () => navigate("ScheduleCart", { accountId: undefined }));
  const search = { accountId: undefined, fromAddService: true, utm_source: "mail", serviceId: DERMATOLOGIST };
  await act(async () => openBesides("FiltersSearch", search));
  await press(/^Pokaż \d/);
  await waitFor(() => expect(shownRoute()).toBe("FiltersSchedule"));
  await act(async () => goBack());
  await act(async () => goBack());
  expect(shownRoute()).toBe("ScheduleCart");
});

test.each([
  ["below", true],
  ["anew after a reload", false],
])("the way back from one more service leads to the cart %s", async (_, isBelow) => {
  const accountId = app.stores.authStore.user?.id;
  await renderStack();
  if (isBelow) await act(async () => navigate("ScheduleCart", { accountId }));
  await act(async () => openBesides("FiltersSearch", { fromAddService: true, accountId }));
  await press("Wróć");
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(["HomeMenu", "ScheduleCart"]);
});

test.each([
  ["gone elsewhere", async () => act(async () => goBack()), "HomeMenu"],
  ["chosen another service", () => pressText("Konsultacja kardiologa"), "FiltersSearch"],
])("free visits that take long to come aren't shown to a patient who has %s", async (_, change, shown) => {
  await openSearch({ utm_source: "mail", serviceId: DERMATOLOGIST });
  const button = await findSlotsButton();
  const release = app.holdAnswers("/GetScheduler");
  await fireEvent.press(button);
  await change();
  await act(release);
  expect(shownRoute()).toBe(shown);
});

test.each([
  ["asks questions first doesn't ask", SURGEON],
  ["is had by phone only doesn't say so to", servicesByPhone[0].id],
])("a link's service that %s a patient who has gone elsewhere", async (_, serviceId) => {
  const { filterStore } = app.stores;
  app.backend.faults.add({ path: "/Services", delayMs: 150 });
  await openSearch({ utm_source: "mail", serviceId });
  await act(() => when(() => filterStore.isServicesReady));
  await act(async () => goBack());
  await act(() => delay(300));
  expect([shownRoute(), app.shownAlert()]).toEqual(["HomeMenu", undefined]);
});

test("whoever goes back from the questions before a link's service isn't asked them again", async () => {
  await openSearch({ utm_source: "mail", serviceId: SURGEON });
  await waitFor(() => expect(shownRoute()).toBe("FiltersServiceTriage"));
  await act(async () => goBack());
  await act(() => delay(100));
  expect(shownRoute()).toBe("FiltersSearch");
});

test("a search that fails says so and stays", async () => {
  await openSearch({ utm_source: "mail", serviceId: DERMATOLOGIST });
  const button = await findSlotsButton();
  app.backend.faults.add({ path: "/GetScheduler", status: 500, times: 1 });
  await fireEvent.press(button);
  await waitFor(() => expect(app.shownAlert()).toEqual(expect.stringContaining("coś poszło nie tak")));
  expect(shownRoute()).toBe("FiltersSearch");
});
