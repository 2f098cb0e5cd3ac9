import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { when } from "mobx";
import type { Personnel } from "app/core/entities/search";
import { Filters, Fund } from "app/core/enums";
import { navigate } from "app/core/navigation/navigationService";
import type { InsideParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { FiltersSearchMapScreen } from "app/search/pickers/FiltersSearchMapScreen";
import { getFirstRegion } from "app/search/pickers/mapRegions";
import { startSessionTests } from "app/session/testing";

const DERMATOLOGIST = 509;

const renderStack = prepareStack({
  FiltersSearch: nothing,
  FiltersSearchMap: { screen: FiltersSearchMapScreen },
});

const app = startSessionTests();

const isSettled = () => act(() => when(() => !app.stores.slotStore.isLoading));
const townOf = (name: string) => {
  const town = app.stores.filterStore.badgesOf(Filters.LOCATION).find(({ title }) => title === name);
  if (!town) throw new Error(`No ${name}`);
  return town;
};

/** A guest looks for a dermatologist in Gdynia. */
beforeEach(async () => {
  const { authStore, filterStore } = app.stores;
  authStore.setGuestAccount(true);
  await filterStore.getServices();
  await filterStore.pressFilter({ id: DERMATOLOGIST }, Filters.SERVICES);
  await filterStore.pressFilter(
    filterStore.badgesOf(Filters.PAYERS).find(({ payerType }) => payerType === Fund.PRV) ?? { id: 0 },
    Filters.PAYERS,
  );
  await filterStore.pressFilter(townOf("Gdynia"), Filters.LOCATION);
});

const open = async (params?: InsideParams["FiltersSearchMap"]) => {
  await renderStack();
  await act(async () => navigate("FiltersSearchMap", params));
};

test("facilities are chosen together and at once, and the number of visits follows", async () => {
  const { filterStore, slotStore } = app.stores;
  await open();
  const [first, second] = filterStore.badgesOf(Filters.FACILITIES);
  await fireEvent.press(screen.getByRole("radio", { name: first.title }));
  await isSettled();
  const inFirst = slotStore.scheduleTotal;
  const placesOf = ({ facilities = [] }: Personnel) => facilities.map(({ id }) => id);
  expect(filterStore.badgesOf(Filters.PERSONNEL).every((doctor) => placesOf(doctor).includes(first.id))).toBe(true);
  await fireEvent.press(screen.getByRole("radio", { name: second.title }));
  await screen.findByText("Wybrane oddziały (2)");
  await isSettled();
  expect(slotStore.scheduleTotal).toBeGreaterThan(inFirst);
  expect(slotStore.schedules).toEqual([]);
  await fireEvent.press(screen.getByRole("radio", { name: "Dowolny oddział" }));
  expect(filterStore.isAnyOf(Filters.FACILITIES)).toBe(true);
});

test("over the slots a choice renews their list", async () => {
  const { filterStore, slotStore } = app.stores;
  await open({ fromScheduleScreen: true });
  const [facility] = filterStore.badgesOf(Filters.FACILITIES);
  await fireEvent.press(screen.getByRole("radio", { name: facility.title }));
  await isSettled();
  expect(slotStore.schedules.map((slot) => slot.facility.id)).toContain(facility.id);
});

test("the facilities that a chosen town hides can be brought back", async () => {
  const { filterStore } = app.stores;
  await open();
  const inGdynia = filterStore.badgesOf(Filters.FACILITIES).length;
  const { latitude } = filterStore.badgesOf(Filters.FACILITIES)[0].address;
  expect(getFirstRegion(filterStore)).toMatchObject({ latitude });
  await fireEvent.press(screen.getByText("wyczyść filtry"));
  await isSettled();
  expect(filterStore.badgesOf(Filters.FACILITIES).length).toBeGreaterThan(inGdynia);
  expect(screen.queryByText("wyczyść filtry")).toBeNull();
});

test("a facility that is looked for by name is shown and not chosen", async () => {
  const { filterStore } = app.stores;
  await open();
  const field = screen.getByLabelText("Szukaj...");
  await fireEvent(field, "focus");
  await fireEvent.changeText(field, "gdynia");
  const [facility] = filterStore.badgesOf(Filters.FACILITIES);
  const hint = await screen.findByRole("button", { name: facility.title });
  await fireEvent.press(hint);
  const { latitude, longitude } = facility.address;
  const [map] = screen.container.queryAll(({ type }) => type === "Map");
  await waitFor(() => expect(map.props.region).toMatchObject({ latitude, longitude }));
  expect([field.props.value, filterStore.isAnyOf(Filters.FACILITIES)]).toEqual(["", true]);
  expect(screen.queryByRole("button", { name: facility.title })).toBeNull();
});
