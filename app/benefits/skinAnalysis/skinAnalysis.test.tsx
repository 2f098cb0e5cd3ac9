import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { benefitsScreens } from "app/benefits/screens";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { takePhoto } from "app/platform/camera";
import { openAppSettings, requestCameraPermission } from "app/platform/permissions";
import { pickPhotos } from "app/platform/pickers";
import { forgetProfile, startPatientTests } from "app/session/testing";

jest.mock("app/platform/camera", () => ({ takePhoto: jest.fn() }));
jest.mock("app/platform/pickers", () => ({ pickPhotos: jest.fn() }));
jest.mock("app/platform/permissions", () => ({
  requestCameraPermission: jest.fn(async () => true),
  openAppSettings: jest.fn(),
}));

const [ANNA, ZOFIA] = [10401, 10402];
const ELIGIBILITY = "/DermaAnalysis/IsEligibleToRequest";
const SEND = "Wyrażam zgodę na zapisy regulaminu. Prześlij zdjęcie.";

const { KelVoroNavigator } = benefitsScreens;
const renderStack = prepareStack({ [HOME_DEFAULT_PATH]: nothing, KelVoroNavigator, ScheduleCart: nothing });

const app = startPatientTests();
beforeEach(async () => {
  await renderStack();
  await act(async () => navigate("KelVoroNavigator"));
});

const choose = async (name: string) => fireEvent.press(await screen.findByRole("radio", { name }));

test("eligibility is that of the chosen account, and a failed check can be repeated", async () => {
  expect(app.requestsTo(ELIGIBILITY)).toEqual([]);
  app.backend.data.skinPhotos.set(ANNA, 1);
  const letGo = app.holdAnswers(ELIGIBILITY, 1);
  await choose("Zofia Kowalska");
  await press("Wybierz konto: Zofia Kowalska");
  await choose("Anna Kowalska");
  await screen.findByRole("button", { name: "Dodaj do koszyka" });
  await act(letGo);
  expect(screen.queryByText("Jak zrobić zdjęcie:")).toBeNull();

  app.backend.faults.add({ path: ELIGIBILITY, status: 500, times: 1 });
  await press("Wybierz konto: Anna Kowalska");
  await choose("Jan Kowalski");
  await screen.findByRole("button", { name: "Spróbuj ponownie" });
  expect(screen.queryByRole("button", { name: "Dodaj do koszyka" })).toBeNull();
  await press("Spróbuj ponownie");
  await screen.findByText("Jak zrobić zdjęcie:");
  const asked = app.requestsTo(ELIGIBILITY).map(({ query }) => Number(query.userId));
  expect(asked).toEqual([ZOFIA, ANNA, 10403, 10403]);
});

test("before the profile has come there is a way to ask for it", async () => {
  await forgetProfile(app.stores.authStore);
  await press("Spróbuj ponownie");
  await choose("Zofia Kowalska");
  await screen.findByText("Jak zrobić zdjęcie:");
});

test("a photo that isn't included is paid for in the cart, even if the answer gets lost", async () => {
  app.backend.data.skinPhotos.set(ZOFIA, 1);
  app.backend.faults.add({ path: "/DermaAnalysis/PlaceInCart", cut: true, afterwards: true });
  await choose("Zofia Kowalska");
  await press("Dodaj do koszyka");
  await waitFor(() => expect(shownRoute()).toBe("ScheduleCart"));
  expect(app.requestsTo("/DermaAnalysis/PlaceInCart").map(({ body }) => body)).toEqual([{ userId: ZOFIA }]);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([HOME_DEFAULT_PATH, "ScheduleCart"]);
});

test("whoever has gone home meanwhile isn't fetched to the cart", async () => {
  app.backend.data.skinPhotos.set(ZOFIA, 1);
  await choose("Zofia Kowalska");
  const letGo = app.holdAnswers("/DermaAnalysis/PlaceInCart");
  await press("Dodaj do koszyka");
  await act(async () => navigate(HOME_DEFAULT_PATH));
  await act(letGo);
  expect(shownRoute()).toBe(HOME_DEFAULT_PATH);
});

test("without the camera's permission the patient is led to the settings", async () => {
  jest.mocked(requestCameraPermission).mockResolvedValueOnce(false);
  await choose("Anna Kowalska");
  await press("Zrób zdjęcie");
  await waitFor(() => expect(app.shownAlert()).toBe("Aplikacja nie posiada uprawnień do korzystania z kamery"));
  expect(takePhoto).not.toHaveBeenCalled();
  await act(async () => app.pressAlertButton());
  expect(openAppSettings).toHaveBeenCalled();
});

const base64 = Buffer.from("89504e47".padEnd(30_000, "0"), "hex").toString("base64");
const photo = { name: "plecy.png", size: 15_000, uri: "file:///plecy.png", mimeType: "image/png", base64 };

test("a photo that is there already is sent with its content", async () => {
  jest.mocked(pickPhotos).mockImplementation(async (options) => ({
    canceled: false,
    assets: [{ ...photo, base64: options?.base64 ? base64 : undefined }],
  }));
  await choose("Zofia Kowalska");
  await press("Wybierz plik");
  await press(SEND);
  await screen.findByRole("button", { name: SEND, disabled: true });
  expect(app.requestsTo("/DermaAnalysis")[0].body).toMatchObject({ base64File: `${base64.length} characters` });
});

test("a photo without content is no photo to send", async () => {
  jest.mocked(pickPhotos).mockResolvedValue({ canceled: false, assets: [{ ...photo, size: 0, base64: "" }] });
  await choose("Zofia Kowalska");
  await press("Wybierz plik");
  await waitFor(() => expect(app.shownAlert()).toBe("Tego pliku nie da się odczytać. Wybierz inne zdjęcie."));
  expect(shownRoute()).toBe("Instructions");
});

test("whoever goes back after the last photo is offered another, also when its answer got lost", async () => {
  jest.mocked(takePhoto).mockResolvedValue({ canceled: false, assets: [{ ...photo, base64: `${base64}AAAA` }] });
  await choose("Zofia Kowalska");
  await press("Zrób zdjęcie");
  app.backend.faults.add({ path: "/DermaAnalysis", method: "POST", cut: true, afterwards: true, times: 1 });
  await press(SEND);
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  await act(async () => app.pressAlertButton());
  await press("Usuń");
  await screen.findByRole("button", { name: "Dodaj do koszyka" });
});

test("a photo is sent once, and its result waits among the documents", async () => {
  jest.mocked(takePhoto).mockResolvedValue({ canceled: false, assets: [photo] });
  await choose("Zofia Kowalska");
  await press("Zrób zdjęcie");
  app.backend.faults.add({ path: "/DermaAnalysis", status: 200, body: { message: "Spróbuj jutro" }, times: 1 });
  await press(SEND);
  await waitFor(() => expect(app.shownAlert()).toBe("Spróbuj jutro"));
  await act(async () => app.pressAlertButton());
  expect(shownRoute()).toBe("Confirmation");

  await press(SEND);
  await screen.findByRole("button", { name: SEND, disabled: true });
  const sent = { base64File: `${base64.length} characters`, filename: "plecy.png", userId: ZOFIA };
  expect(app.requestsTo("/DermaAnalysis").map(({ body }) => body)).toEqual([sent, sent]);
  await act(async () => app.pressAlertButton());
  expect(shownRoute()).toBe(HOME_DEFAULT_PATH);
});
