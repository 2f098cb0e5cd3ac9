import { fireEvent, render, screen } from "@testing-library/react-native";
import { when } from "mobx";
import { Filters } from "app/core/enums";
import { FiltersListFacilities } from "app/search/components/FiltersListFacilities";
import { FiltersListLocation } from "app/search/components/FiltersListLocation";
import { startSessionTests } from "app/session/testing";

const { FACILITIES, LOCATION, PAYERS, PERSONNEL, SERVICES } = Filters;
const DERMATOLOGIST = { id: 509 };

const app = startSessionTests();
beforeEach(async () => {
  const { authStore, filterStore } = app.stores;
  await app.signIn();
  await authStore.profile.getUserData();
  await filterStore.getServices();
  await filterStore.pressFilter(DERMATOLOGIST, SERVICES);
  await filterStore.pressFilter(filterStore.badgesOf(Filters.PAYERS)[0], PAYERS);
});

test.each([
  ["a facility for the doctor's", FACILITIES, FiltersListFacilities, false],
  ["a town for the doctor's", LOCATION, FiltersListLocation, false],
  ["a facility above the free visits", FACILITIES, FiltersListFacilities, true],
])("what doesn't go with the doctor can be chosen instead: %s", async (_, kind, Section, isOverSlots) => {
  const { filterStore, slotStore } = app.stores;
  await filterStore.pressFilter(filterStore.badgesOf(Filters.PERSONNEL)[0], PERSONNEL);
  const wanted = filterStore.choice.lists[kind].find(({ isDisabled }) => isDisabled);
  await render(<Section inPopup={isOverSlots} onPressFilter={jest.fn()} />);
  await fireEvent.press(await screen.findByText(wanted?.title ?? "every value fits"));
  expect(filterStore.isAnyOf(Filters.PERSONNEL)).toBe(false);

  await app.pressAlertButton();
  await when(() => !app.stores.slotStore.isLoading);
  expect(filterStore.currentFilters[kind].map(({ id }) => id)).toEqual([wanted?.id]);
  expect([filterStore.isAnyOf(Filters.PERSONNEL), slotStore.scheduleTotal > 0]).toEqual([true, true]);
  expect(slotStore.schedules.length > 0).toBe(isOverSlots);
});
