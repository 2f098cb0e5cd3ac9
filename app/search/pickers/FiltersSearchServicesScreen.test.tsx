import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import type { Service } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { delay } from "app/core/helpers/timing";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import type { InsideParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack, pressText, shownRoute } from "app/core/navigation/testing";
import { convertData } from "app/search/pickers/convertData";
import { FiltersSearchServicesScreen } from "app/search/pickers/FiltersSearchServicesScreen";
import { startSessionTests } from "app/session/testing";

const SURGEON = 1024;

const renderStack = prepareStack({
  FiltersSearch: nothing,
  FiltersSearchServices: { screen: FiltersSearchServicesScreen },
  FiltersServiceTriage: nothing,
});

const app = startSessionTests();

const open = async (params?: InsideParams["FiltersSearchServices"]) => {
  await renderStack();
  await act(async () => navigate("FiltersSearchServices", params));
};
const type = (text: string) => fireEvent.changeText(screen.getByLabelText("Wyszukaj usługę"), text);
const searches = () =>
  app.requestsTo("/Services").map(({ query }) => ({
    name: query.name,
    method: query["serviceMethods[0]"],
    group: query["serviceGroups[0]"],
    isActive: query.isActive,
  }));

test("a link says what to look for, and it can be changed", async () => {
  await open({ utm_source: "mail", serviceType: "1", serviceMethods: "Tests", serviceGroups: "Usg", name: "usg" });
  const asked = { name: "usg", method: "Tests", group: "Usg", isActive: undefined };
  await waitFor(() => expect(searches()).toEqual([asked]));
  // What is tapped while the first search runs counts like any other tap.
  await pressText("Zabiegi");
  await waitFor(() => expect(searches()[1]).toEqual({ ...asked, method: "Procedures", group: undefined }));
});

test("another kind of services drops the search that waits for the typing to pause", async () => {
  await open();
  await screen.findByText("Konsultacja alergologa");
  await type("usg");
  await pressText("Badania");
  await screen.findByText("USG jamy brzusznej");
  await act(() => delay(600));
  expect(searches().map(({ name, method }) => [name, method])).toEqual([
    ["", "Consultations"],
    ["usg", "Tests"],
  ]);
});

test("a service that isn't among the consultations is found from the empty list", async () => {
  await open();
  await screen.findByText("Konsultacja alergologa");
  await type("kolonoskopia w znieczuleniu");
  await screen.findByText("Brak wyników");
  await pressText("Zmień na: Wszystkie rodzaje usług");
  await pressText("Zmień na: Pełna oferta");

  const call = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await pressText("Kolonoskopia w znieczuleniu");
  expect(call).toHaveBeenCalledWith(expect.stringMatching(/^tel:\+48/));
  expect(shownRoute()).toBe("FiltersSearchServices");
});

test.each([
  ["asks its questions first", undefined, "FiltersServiceTriage", undefined],
  ["asks them although others are approved", [12], "FiltersServiceTriage", undefined],
  ["is chosen once approved", [12, SURGEON], "FiltersSearch", SURGEON],
  ["is chosen when all are approved", [0], "FiltersSearch", SURGEON],
])("a service with a triage %s", async (_, triageApprovedServiceIds, route, chosen) => {
  await open({ triageApprovedServiceIds });
  await pressText("Konsultacja chirurga");
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([...new Set(["FiltersSearch", route])]);
  expect(app.stores.filterStore.selectedOf(Filters.SERVICES)[0]?.id).toBe(chosen);
});

const beGuest = () => app.stores.authStore.setGuestAccount(true);

test.each([
  [
    "coordinated care for who isn't in it",
    () => app.stores.authStore.setProfile({}),
    "Opieka koordynowana",
    "nie kwalifikuje się do Opieki Koordynowanej",
  ],
  ["coordinated care before anybody knows who is in it", () => {}, "Opieka koordynowana", "Ups, coś poszło nie tak"],
  [
    "what only the public fund pays for",
    beGuest,
    "Szczepienie dziecka z kalendarza szczepień",
    "prosimy o zalogowanie się",
  ],
  ["what guests can't pay for", beGuest, "Konsultacja dietetyka – opieka koordynowana", "Ta usługa wymaga konta"],
])("the patient is told why a service isn't chosen: %s", async (_, become, service, alert) => {
  become();
  await open({ utm_source: "mail", name: service, triageApprovedServiceIds: [0] });
  await pressText(service);
  expect(app.shownAlert()).toEqual(expect.stringContaining(alert));
  expect(app.stores.filterStore.selectedOf(Filters.SERVICES)).toEqual([]);
});

test("guests find primary care that they pay for themselves", async () => {
  app.stores.authStore.setGuestAccount(true);
  const name = "Konsultacja lekarza rodzinnego";
  await open({ utm_source: "mail", name });
  await pressText(name);
  expect(shownRoute()).toBe("FiltersSearch");
  expect(app.stores.filterStore.availablePayers.map(({ title }) => title)).toEqual(["Płacę sam"]);
});

test("services stand under their initials in Polish order, without those that searches hide", () => {
  const services = ["Szczepienie", "Ścięgna", "Terapia", "ścieżka"].map((title) => ({
    title,
    showServiceInSearchResults: title !== "Terapia",
  }));
  expect(convertData(services as Service[]).map(({ title, data }) => [title, data.length])).toEqual([
    ["S", 1],
    ["Ś", 2],
  ]);
});
