import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { goBack, navigate, resetRoute } from "app/core/navigation/navigationService";
import { fill, nothing, prepareStack } from "app/core/navigation/testing";
import { CheckTestResultsScreen } from "app/session/resultsCheck/CheckTestResultsScreen";
import { checkTestResultsRow } from "app/session/resultsCheck/checkTestResultsRow";
import { startSessionTests } from "app/session/testing";

jest.mock("app/core/navigation/navigationService", () => ({
  ...jest.requireActual("app/core/navigation/navigationService"),
  resetRoute: jest.fn(),
}));

const app = startSessionTests();
beforeEach(() => {
  jest.mocked(resetRoute).mockClear();
});

const send = async () => {
  await fill("PESEL", "88041234824");
  await fireEvent.changeText(screen.getByLabelText("Numer badania"), "40110001");
  await fireEvent.press(screen.getByRole("button", { name: "Pobierz wyniki" }));
};

const check = async (answer: object, status = 200) => {
  app.backend.faults.add({ path: "/CheckTestResults", status, body: answer });
  await render(<CheckTestResultsScreen />);
  await send();
  await waitFor(() => expect(app.requestsTo("/CheckTestResults")).toHaveLength(1));
  await waitFor(() => expect(app.stores.appStore.checkTestResultsLoading).toBe(false));
};
const ready = { modal: true, modalMessage: "Wyniki są gotowe.", redirect: true };
const openedRoutes = () => jest.mocked(resetRoute).mock.calls.flatMap(([, routes]) => routes.map(({ name }) => name));

test.each([
  ["to the registration", "RegisterNavigator/RegisterName", ["LoginNavigator", "RegisterNavigator"]],
  ["to the sign-in", "LoginNavigator/Login", ["LoginNavigator"]],
  ["nowhere", "", []],
])("a visitor is led %s once they have read the answer", async (_, redirectUrlButton, routes) => {
  const { appStore } = app.stores;
  await check({ ...ready, redirectUrlButton });
  expect(app.shownAlert()).toBe(ready.modalMessage);
  expect([openedRoutes(), appStore.deeplinkForGuest]).toEqual([[], null]);
  await act(async () => app.pressAlertButton());
  expect(openedRoutes()).toEqual(routes);
  expect(appStore.deeplinkForGuest).toEqual(routes.length ? { routeName: "TestResults" } : null);
});

test("a guest leaves guest mode for the registration", async () => {
  const { authStore } = app.stores;
  runInAction(() => authStore.setGuestAccount(true));
  await check({ modal: false, redirect: true, redirectUrlButton: "RegisterNavigator/RegisterName" });
  expect(authStore).toMatchObject({ isGuestAccount: false, isGuestToRegister: true, isGuestToLogin: false });
  authStore.setIsGuestToRegister(false);
});

test("nobody is led on who has gone elsewhere by the time of the answer", async () => {
  const open = prepareStack({ BottomTabs: nothing, CheckTestResults: checkTestResultsRow });
  app.backend.faults.add({ path: "/CheckTestResults", body: { ...ready, modal: false, redirectUrlButton: "Login" } });
  await open();
  await act(async () => navigate("CheckTestResults"));
  const letGo = app.holdAnswers("/CheckTestResults");
  await send();
  await act(async () => goBack());
  await act(letGo);
  expect([openedRoutes(), app.requestsTo("/CheckTestResults").length]).toEqual([[], 1]);
});

test("whoever corrects the number meanwhile isn't told of the old one", async () => {
  await render(<CheckTestResultsScreen />);
  const letGo = app.holdAnswers("/CheckTestResults");
  await send();
  await fireEvent.changeText(screen.getByLabelText("Numer badania"), "40110002");
  await act(letGo);
  expect([app.requestsTo("/CheckTestResults").length, app.shownAlert()]).toEqual([1, undefined]);
});

test("a check that fails says so", async () => {
  await check({ message: "NullReferenceException" }, 500);
  expect(app.shownAlert()).toBe("Ups, coś poszło nie tak...");
});
