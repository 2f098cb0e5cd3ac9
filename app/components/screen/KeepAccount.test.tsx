import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { goBack, navigate, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { useOwnAccount } from "app/core/useOwnAccount";
import { startPatientTests } from "app/session/testing";

const Owner = () => <Text>{useOwnAccount()?.firstName}</Text>;

const renderStack = prepareStack({
  [HOME_DEFAULT_PATH]: nothing,
  FiltersSearch: { screen: Owner, keepsAccount: true },
  TestResults: nothing,
});

const app = startPatientTests();
const { accountStore, filterStore } = app.stores;

const choose = (position: number) =>
  act(async () => accountStore.chooseAccount(accountStore.allFilterAccounts[position]));
const [ALL, , ZOFIA, JAN] = [0, 1, 2, 3];
const chosenServices = () => filterStore.selectedOf(Filters.SERVICES).map(({ id }) => id);

let searchState: ReturnType<typeof navigationRef.getRootState>;

const beginSearchFor = async (account: number) => {
  await renderStack();
  await choose(account);
  await act(async () => navigate("FiltersSearch"));
  await act(async () => filterStore.getServices());
  const [service] = filterStore.badgesOf<Filters>(Filters.SERVICES) as FilterBadge[];
  await act(async () => filterStore.pressFilter(service, Filters.SERVICES));
  searchState = navigationRef.getRootState();
  await act(async () => navigate("TestResults"));
  return service.id;
};

test.each([
  ["a brother", [JAN]],
  ["a brother and then everybody", [JAN, ALL]],
  ["a brother and then the same person", [JAN, ZOFIA]],
])("what was begun for a person stays theirs when %s is chosen on a screen above it", async (_, others) => {
  const service = await beginSearchFor(ZOFIA);
  for (const other of others) await choose(other);
  expect([screen.getByText("Zofia", { hidden: true }), chosenServices()]).toEqual([expect.anything(), []]);
  await act(async () => goBack());
  expect([accountStore.currentUser?.firstName, chosenServices()]).toEqual(["Zofia", [service]]);
});

test("the browser's back brings them back, too", async () => {
  const service = await beginSearchFor(ZOFIA);
  await choose(JAN);
  // It gives the navigation the state that it remembers.
  await act(async () => navigationRef.resetRoot(searchState));
  expect([accountStore.currentUser?.firstName, chosenServices()]).toEqual(["Zofia", [service]]);
});

test("who is led on to a screen that lies below begins there for whoever is chosen now", async () => {
  await beginSearchFor(ZOFIA);
  await choose(JAN);
  await act(async () => navigate("FiltersSearch"));
  expect([accountStore.currentUser?.firstName, chosenServices()]).toEqual(["Jan", []]);
  screen.getByText("Jan");
});
