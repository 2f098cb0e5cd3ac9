/*
 * Runs the three pickers on a real navigation stack, against a test backend that records requests
 * and can be told to fail. Before each test a patient signs in, and a service and a payer are
 * chosen, so the pickers open on a search already narrowed. The tests then press and type as a
 * patient would, and check the screen, the filter store or the recorded requests.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { when } from "mobx";
import { AccessibilityInfo } from "react-native";
import { Filters, Fund } from "app/core/enums";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, pressText, shownRoute } from "app/core/navigation/testing";
import { FiltersSearchFacilitiesScreen } from "app/search/pickers/FiltersSearchFacilitiesScreen";
import { FiltersSearchLocationScreen } from "app/search/pickers/FiltersSearchLocationScreen";
import { FiltersSearchPersonnelScreen } from "app/search/pickers/FiltersSearchPersonnelScreen";
import { startSessionTests } from "app/session/testing";

const DERMATOLOGIST = 509;

const renderStack = prepareStack({
  FiltersSearch: nothing,
  FiltersSearchLocation: { screen: FiltersSearchLocationScreen },
  FiltersSearchFacilities: { screen: FiltersSearchFacilitiesScreen },
  FiltersSearchPersonnel: { screen: FiltersSearchPersonnelScreen },
});

const app = startSessionTests();

/**
 * Resolves at once when nothing is loading, so it has to be called after the action that starts
 * the loading.
 */
const isSettled = () => when(() => !app.stores.slotStore.isLoading);
/**
 * Presses the first offered badge that fits and waits for the slots. Throwing when there is none
 * shows the cause here, and not as a puzzling mismatch later on.
 */
const pressFilter = async (kind: Filters, isWanted: (badge: { title: string; payerType?: Fund }) => boolean) => {
  const { filterStore } = app.stores;
  const badge = filterStore.choice.lists[kind].find(isWanted);
  if (!badge) throw new Error(`Not offered among the ${kind}`);
  await filterStore.pressFilter(badge, kind);
  await isSettled();
};

// The order counts: services are fetched once the patient is signed in, and the payer is looked up
// among the lists after the service has been pressed.
beforeEach(async () => {
  const { authStore, filterStore } = app.stores;
  await app.signIn();
  await authStore.profile.getUserData();
  await filterStore.getServices();
  await filterStore.pressFilter({ id: DERMATOLOGIST }, Filters.SERVICES);
  await pressFilter(Filters.PAYERS, ({ payerType }) => payerType === Fund.PRV);
});

/**
 * The stack is rendered first, since navigate needs one to act on. Within act, the picker's
 * opening effects run before the test goes on.
 */
const open = async (name: "FiltersSearchLocation" | "FiltersSearchFacilities" | "FiltersSearchPersonnel") => {
  await renderStack();
  await act(async () => navigate(name));
};
const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/^Wyszukaj/), text);
/**
 * Gives an empty array when nothing is ticked, where getAllByRole would throw.
 */
const ticked = () => screen.queryAllByRole("checkbox", { checked: true }).map((row) => row.props.accessibilityLabel);
/**
 * The latest request to a path, as the lists are fetched many times over in a test.
 */
const lastRequest = (path: string) => app.backend.requests.entries.findLast((request) => request.path === path);

test.each([
  ["the button", () => pressText("Wybierz")],
  ["the arrow", async () => fireEvent.press(screen.getByLabelText("Wróć"))],
  ["the device's own way back", () => act(async () => goBack())],
])("%s hands the choice to the search, where it stands first and frees what depends on it", async (_, leave) => {
  const { filterStore } = app.stores;
  // Without a facility chosen beforehand, the later check that any facility will do could pass
  // with nothing displaced.
  await pressFilter(Filters.FACILITIES, ({ title }) => title.includes("Warszawa"));
  await open("FiltersSearchLocation");
  // The second town takes the place of the first, so one tick is left and one town reaches the
  // store.
  await pressText("Gdańsk");
  await pressText("Kraków");
  expect(ticked()).toEqual(["Kraków"]);
  await leave();
  expect(shownRoute()).toBe("FiltersSearch");
  expect(filterStore.badgesOf(Filters.LOCATION)[0]).toMatchObject({ title: "Kraków", isSelected: true });
  expect([filterStore.selectedOf(Filters.LOCATION).length, filterStore.isAnyOf(Filters.FACILITIES)]).toEqual([1, true]);
  await isSettled();
  expect(filterStore.badgesOf(Filters.FACILITIES).every(({ address }) => address.city === "Kraków")).toBe(true);
});

test("near me stays until any town is chosen", async () => {
  const { filterStore } = app.stores;
  await filterStore.selectNearbyFilter();
  await open("FiltersSearchLocation");
  await screen.findByText("Dowolne miasto");
  // Nothing was picked, so the draft counts as unchanged and the nearby filter survives. Further
  // down, ticking the row for any town is a change, although the list of chosen towns stays empty.
  await pressText("Wybierz");
  expect(filterStore.isNearbyFilter).toBe(true);
  await act(async () => navigate("FiltersSearchLocation"));
  await pressText("Dowolne miasto");
  await pressText("Wybierz");
  expect([filterStore.isNearbyFilter, filterStore.isAnyOf(Filters.LOCATION)]).toEqual([false, true]);
});

test("a typed name is searched for when the typing pauses, and its best match comes first", async () => {
  await open("FiltersSearchLocation");
  await screen.findByText("Białystok");
  // Together, as a busy machine draws longer than the pause lasts.
  const { onChangeText } = screen.getByLabelText(/^Wyszukaj/).props;
  // Three changes within one act leave no pause between them, so a single search, for "lodz", is
  // expected.
  await act(async () => ["l", "lod", "lodz"].forEach(onChangeText));
  // Typing unticks the row for any town.
  expect(ticked()).toEqual([]);
  const searches = () => app.requestsTo("/Localizations").map(({ query }) => [query.search, query.limit]);
  await waitFor(() => expect(searches().at(-1)).toEqual(["lodz", "1"]));
  // The search made on opening has no name, and the filter leaves it out of the count.
  expect(searches().filter(([name]) => name)).toHaveLength(1);
  await waitFor(() => expect(screen.getAllByRole("checkbox")).toHaveLength(1));
  // The row can be pressed only if "lodz", typed without Polish letters, is matched to "Łódź".
  await pressText("Łódź");
});

test("how many results a typed name has is said once, when the list has come", async () => {
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  // Announcements made before this point would otherwise be counted below.
  say.mockClear();
  await open("FiltersSearchLocation");
  await screen.findByText("Białystok");
  // The text ends as it began, so neither the repeated "gd" nor the passing "gdy" may add an
  // announcement.
  for (const text of ["gd", "gdy", "gd"]) await type(text);
  await waitFor(() => expect(say).toHaveBeenCalled(), { timeout: 5000 });
  // Waits on after the first announcement, so that a late second one would still make the
  // comparison fail.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect(say.mock.calls.map(([words]) => words)).toEqual(["2 wyniki"]);
});

test("a list that fails can be asked for again, and an empty one says so", async () => {
  // Just one request fails, which lets the retry succeed.
  app.backend.faults.add({ path: "/Personnel", status: 500, times: 1 });
  await open("FiltersSearchPersonnel");
  await pressText("Spróbuj ponownie");
  await screen.findAllByText("Zobacz profil");
  await type("nikt taki");
  await screen.findByText("Brak wyników");
});

test("other filters can give way to the list of doctors", async () => {
  const { filterStore, slotStore } = app.stores;
  await pressFilter(Filters.LOCATION, ({ title }) => title === "Gdynia");
  await open("FiltersSearchPersonnel");
  // Kept from before the widening, because the total for any town has to exceed it.
  const inGdynia = slotStore.scheduleTotal;
  await pressText("Zmień na: Dowolne miasto");
  await screen.findByText("Zmieniono na: Dowolne miasto");
  expect(filterStore.isAnyOf(Filters.LOCATION)).toBe(true);
  // A widening is no longer offered once its filter has the value.
  expect(screen.queryByText("Zmień na: Dowolne miasto")).toBeNull();
  await isSettled();
  expect(slotStore.scheduleTotal).toBeGreaterThan(inGdynia);
  // The doctors must have been asked for again without a town, not merely shown under a changed
  // filter.
  expect(Object.keys(lastRequest("/Personnel")?.query ?? {})).not.toContain("localizationId[0]");
});

test("the patient's package can pay for what isn't to be had otherwise", async () => {
  const { filterStore } = app.stores;
  await open("FiltersSearchLocation");
  await pressText("Zmień na: Pakiet lub abonament");
  await isSettled();
  // Equality with a single fund proves that the payer chosen in beforeEach was replaced and not
  // added to.
  expect(filterStore.selectedOf(Filters.PAYERS).map(({ payerType }) => payerType)).toEqual([Fund.ABO]);
  // Towns, facilities and doctors all depend on the payer, so the latest request for each must
  // carry the new fund.
  for (const path of ["/Localizations", "/Facilities", "/Personnel"]) {
    expect(lastRequest(path)?.query).toMatchObject({ "funds[0]": Fund.ABO });
  }
});
