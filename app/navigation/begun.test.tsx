import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { dermatologist } from "app/booking/testing";
import { goBack, navigate, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, pressText } from "app/core/navigation/testing";
import { insideScreens } from "app/navigation/insideScreens";
import { pickPhotos } from "app/platform/pickers";
import { toFile } from "app/records/testing";
import { startPatientTests } from "app/session/testing";
import { services } from "backend/data/catalogue/services";

jest.mock("app/platform/pickers", () => ({ pickPhotos: jest.fn() }));
jest.mock("app/platform/appendFile", () => jest.requireActual("app/platform/appendFile.web"));

const renderStack = prepareStack({ ...insideScreens, BottomTabs: nothing });

const app = startPatientTests();
const { accountStore } = app.stores;

const choose = (position: number) => act(async () => accountStore.chooseAccount(accountStore.subAccounts[position]));
const open = (...target: Parameters<typeof navigate>) => act(async () => navigate(...target));
const pressFirst = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole("button", { name }))[0]);

const openPhoto = async () => {
  const photo = { name: "plecy.png", size: 4, uri: "file:///plecy.png", mimeType: "image/png", base64: "iVBORw==" };
  jest.mocked(pickPhotos).mockResolvedValue({ canceled: false, assets: [photo] });
  app.backend.data.skinPhotos.clear();
  await open("KelVoroNavigator");
  await press("Wybierz plik");
  await screen.findByRole("button", { name: /Prześlij zdjęcie/ });
};
const openPapers = async () => {
  await open("MyDocumentsNavigator", { screen: "MyDocuments" });
  await open("MyDocumentsNavigator", { screen: "MyDocumentUpload", params: { files: [toFile("wypis.pdf")] } });
};
const openOrder = async () => {
  await open("PrescriptionOrder");
  await press("Nazwa leku: Wybierz lek");
  await fireEvent.press((await screen.findAllByRole("radio"))[0]);
  for (const box of screen.getAllByRole("checkbox")) await fireEvent.press(box);
};
const confirmOrder = async () => {
  await press("Dalej");
  await press("Potwierdź swoje zamówienie");
};
const openSlots = async () => {
  await open("FiltersSearch", { serviceId: dermatologist.id });
  // A press on a button at work does nothing.
  await waitFor(() => expect(screen.getByRole("button", { name: /^Pokaż \d+/, busy: false })).toBeEnabled());
  await press(/^Pokaż \d+/);
  await screen.findAllByRole("button", { name: /^Umów: / });
};
const bookFirst = async () => {
  await pressFirst(/^Umów: /);
  await press("Umów");
};

test.each([
  ["a photo of the skin", "/DermaAnalysis", openPhoto, () => press(/Prześlij zdjęcie/)],
  ["papers", "/MyDocuments", openPapers, () => press("Prześlij dokumenty")],
  ["an order of drugs", "/DrugOrders", openOrder, confirmOrder],
  ["a visit", "/booking/v1/bookings", openSlots, bookFirst],
])("what was begun for one child goes out for that child after a look at the other's results: %s", async (...row) => {
  const [, path, begin, finish] = row;
  await renderStack();
  await choose(0);
  await begin();
  await open("TestResults");
  await choose(1);
  await act(async () => goBack());
  await finish();
  const findSent = () => app.requestsTo(path).find(({ method }) => method === "POST");
  await waitFor(() => expect(findSent()).toBeDefined());
  expect(JSON.stringify(findSent()?.body)).toContain(String(accountStore.subAccounts[0].id));
});

test("whoever is chosen for a search isn't chosen for the lists", async () => {
  const [first, second] = accountStore.subAccounts;
  await renderStack();
  await open("FiltersSearch");
  await pressText(first.label);
  expect(await screen.findByRole("button", { name: new RegExp(first.label) })).toBeVisible();
  await act(async () => goBack());
  await open("FiltersSearch", { accountId: second.id });
  expect(await screen.findByRole("button", { name: new RegExp(second.label) })).toBeVisible();
  expect(accountStore.isAllAccount).toBe(true);
});

type Target = Parameters<typeof openBesides>;

const readScreen = () => screen.getAllByText(/./).map(({ children }) => children.join(""));
const showSlots = async () => {
  await waitFor(() => expect(screen.getByRole("button", { name: /^Pokaż \d+/, busy: false })).toBeEnabled());
  await press(/^Pokaż \d+/);
  await screen.findAllByRole("button", { name: /^Umów: / });
};
const allergist = services.find(({ name }) => name === "Konsultacja alergologa")?.id;

test.each<[string, string, Target, Target, (() => Promise<unknown>)[], () => Promise<unknown>]>([
  [
    "a visit",
    "/booking/v1/bookings",
    ["FiltersSearch", { serviceId: dermatologist.id }],
    ["FiltersSearch", { serviceId: allergist }],
    [showSlots, () => pressFirst(/^Umów: /)],
    () => press("Umów"),
  ],
])("%s stays as it was left, whatever the same screens are used for above", async (...row) => {
  const [, path, [name, params], [, otherParams], steps, finish] = row;
  const [first, second] = accountStore.subAccounts;
  const begin = (accountId: number, own?: object) => act(async () => openBesides(name, { ...own, accountId }));
  await renderStack();
  await begin(first.id, params);
  for (const step of steps) {
    await step();
    const left = readScreen();
    await begin(second.id, otherParams);
    for (const again of steps) await again();
    expect(readScreen()).not.toEqual(left);
    for (let count = steps.length; count >= 0; count -= 1) await act(async () => goBack());
    expect(readScreen()).toEqual(left);
  }
  await finish();
  const findSent = () => app.requestsTo(path).find(({ method }) => method === "POST");
  await waitFor(() => expect(findSent()).toBeDefined());
  expect(findSent()?.body).toMatchObject({ userId: first.id, ...params });
});
