import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { navigate, navigationRef, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, pressText, shownRoute } from "app/core/navigation/testing";
import { FiltersServiceTriageScreen } from "app/search/triage/FiltersServiceTriageScreen";
import { startSessionTests } from "app/session/testing";

const SURGEON = { serviceId: 1024, serviceName: "Konsultacja chirurga" };
const FAMILY_DOCTOR_CALL = { serviceId: 5857, serviceName: "Telekonsultacja" };

const renderStack = prepareStack({
  HomeMenu: nothing,
  FiltersSearch: nothing,
  FiltersSearchServices: nothing,
  FiltersServiceTriage: { screen: FiltersServiceTriageScreen },
  Prescription: nothing,
});

const app = startSessionTests();

const openTriage = async (params = SURGEON) => {
  await renderStack();
  await act(async () => navigate("FiltersSearch", { accountId: undefined }));
  await act(async () => navigate("FiltersServiceTriage", params));
};
const back = async () => fireEvent.press(screen.getByLabelText("Wróć"));
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test("answers lead on and can be taken back, and another service starts without them", async () => {
  await openTriage();
  await pressText("Mam świeżą ranę");
  await screen.findByText("Brzegi rany się rozchodzą");
  await back();
  await pressText("Niepokoi mnie zmiana na skórze");
  await fireEvent.press(await screen.findByLabelText("Zmień odpowiedź: Niepokoi mnie zmiana na skórze"));
  await pressText("Mam świeżą ranę");

  await act(async () => navigate("FiltersServiceTriage", FAMILY_DOCTOR_CALL));
  await screen.findByText("Wolę rozmowę wideo");
  expect(screen.queryByText("Mam świeżą ranę")).toBeNull();
  await back();
  expect(routes()).toEqual(["HomeMenu", "FiltersSearch"]);
});

test.each([
  ["the list of services", SURGEON, "Mam skierowanie do chirurga", ["FiltersSearch", "FiltersSearchServices"]],
  ["a new search", SURGEON, "Nie wiem, do kogo się zgłosić", ["FiltersSearch"]],
  ["another screen", FAMILY_DOCTOR_CALL, "Kończą mi się leki, które biorę na stałe", ["Prescription"]],
])("the last answer leads to %s", async (_, service, answer, expected) => {
  await openTriage(service);
  await pressText(answer);
  expect(routes()).toEqual(["HomeMenu", ...expected]);
  expect(navigationRef.getCurrentRoute()?.params).toBeDefined();
});

const UNKNOWN = expect.stringContaining("coś poszło nie tak");

test.each([
  ["refused", { status: 400, body: { error: true, message: "Najpierw lekarz rodzinny" } }, "Najpierw lekarz rodzinny"],
  ["lost", { cut: true }, UNKNOWN],
  ["leading nowhere", { body: { error: false, navigation: { screen: "Nowhere", params: {} } } }, UNKNOWN],
])("an answer whose check is %s says so, and another can be chosen", async (_, fault, message) => {
  await openTriage();
  await pressText("Mam świeżą ranę");
  app.backend.faults.add({ path: "/Triage/Checks", times: 1, ...fault });
  await pressText("Jest płytka i przestała krwawić");
  await waitFor(() => expect(app.shownAlert()).toEqual(message));
  expect(routes()).toEqual(["HomeMenu", "FiltersSearch", "FiltersServiceTriage"]);
  await pressText("Brzegi rany się rozchodzą");
  expect(routes()).toEqual(["HomeMenu", "FiltersSearch", "FiltersSearchServices"]);
});

test.each([
  ["gone back to the last question", async () => back(), "FiltersServiceTriage"],
  ["been led away by a message", () => act(async () => openBesides("HomeMenu")), "HomeMenu"],
])("a check that ends after the patient has %s changes nothing", async (_, leave, shown) => {
  await openTriage();
  await pressText("Mam świeżą ranę");
  const navigation = { screen: "Prescription", params: {} };
  app.backend.faults.add({ path: "/Triage/Checks", body: { error: false, navigation } });
  const letGo = app.holdAnswers("/Triage/Checks/102412");
  await pressText("Jest płytka i przestała krwawić");
  await leave();
  await act(letGo);
  expect(routes()?.slice(0, 3)).toEqual(["HomeMenu", "FiltersSearch", "FiltersServiceTriage"]);
  expect(shownRoute()).toBe(shown);
});

test("questions that can't be loaded can be asked for again", async () => {
  await openTriage();
  await screen.findByText("Mam świeżą ranę");
  app.backend.faults.add({ path: "/Triage/List", status: 500, times: 1 });
  await act(async () => navigate("FiltersServiceTriage", FAMILY_DOCTOR_CALL));
  await screen.findByText("Nie udało się wczytać pytań.");
  await pressText("Spróbuj ponownie");
  await screen.findByText("Wolę rozmowę wideo");
});
