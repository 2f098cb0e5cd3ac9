import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { dermatologist } from "app/booking/testing";
import { goBack, navigate, navigationRef, openBesides } from "app/core/navigation/navigationService";
import { openContentLink } from "app/core/navigation/openContentLink";
import { nothing, prepareStack, press, pressText, shownRoute } from "app/core/navigation/testing";
import { insideScreens } from "app/navigation/insideScreens";
import { pickPhotos } from "app/platform/pickers";
import { prescriptionApi } from "app/records/prescriptions/prescriptionApi";
import { toFile } from "app/records/testing";
import { startPatientTests } from "app/session/testing";

jest.mock("app/platform/pickers", () => ({ pickPhotos: jest.fn() }));
jest.mock("app/platform/appendFile", () => jest.requireActual("app/platform/appendFile.web"));

const [ZOFIA, JAN] = [10402, 10403];
const REFERRAL = 7;

const renderStack = prepareStack({ ...insideScreens, BottomTabs: nothing });

const app = startPatientTests();
const { accountStore, authStore } = app.stores;

/** As a message or a link does. */
const open = (...target: Parameters<typeof openBesides>) => act(async () => openBesides(...target));
const choose = (childId: number) =>
  act(async () => accountStore.chooseAccount(accountStore.subAccounts.filter(({ id }) => id === childId)[0]));
const pressFirst = async (name: RegExp) => fireEvent.press((await screen.findAllByRole("button", { name }))[0]);
const readScreen = () => screen.getAllByText(/./).map(({ children }) => children.join(""));

const openSearch = async (childId: number) => {
  await open("Referrals");
  await act(async () =>
    navigate("FiltersSearch", { accountId: childId, serviceId: dermatologist.id, referralId: REFERRAL }),
  );
};
const showSlots = async () => {
  await press(/^Pokaż \d/);
  await screen.findAllByRole("button", { name: /^Umów: / });
};
const chooseDrug = async () => {
  await press("Nazwa leku: Wybierz lek");
  await fireEvent.press((await screen.findAllByRole("radio"))[0]);
  for (const box of screen.getAllByRole("checkbox")) await fireEvent.press(box);
};
const openDeclarations = async (childId: number) => {
  await choose(childId);
  await open("DeclarationNavigator", { accountId: undefined, screen: "Management" });
};
const openPapers = async (childId: number) => {
  const params = { accountId: childId, files: [toFile(`wypis ${childId}.pdf`)] };
  await open("MyDocumentsNavigator", { screen: "MyDocumentUpload", params });
};
const openPhoto = async (childId: number) => {
  await choose(childId);
  const photo = { name: "plecy.png", size: 4, uri: "file:///plecy.png", mimeType: "image/png", base64: "iVBORw==" };
  jest.mocked(pickPhotos).mockResolvedValue({ canceled: false, assets: [photo] });
  app.backend.data.skinPhotos.clear();
  await open("KelVoroNavigator");
};

type Step = () => Promise<unknown>;

beforeEach(async () => {
  const { accounts, declarations, internalReferrals } = app.backend.data;
  const [referral] = internalReferrals;
  internalReferrals.push({ ...referral, id: REFERRAL, person: { id: JAN }, bookingServiceId: dermatologist.id });
  // Jan's declaration is filled in, Zofia's isn't.
  app.backend.data.declarations = declarations.filter(({ person }) => person.id !== ZOFIA);
  for (const profile of accounts[0].children) profile.pozDek = false;
  await authStore.profile.getUserData();
});

test.each<[string, string, (childId: number) => Promise<unknown>, Step[], Step, string?]>([
  [
    "a visit",
    "/booking/v1/bookings",
    openSearch,
    [showSlots, () => pressFirst(/^Umów: /)],
    () => press("Umów"),
    `"referralInternalId":${REFERRAL}`,
  ],
  [
    "a declaration",
    "/pdf/v1/filler/send",
    openDeclarations,
    [() => press(/^Zobacz|^Wypełnij deklarację POZ/)],
    () => press("Podpisz w placówce"),
  ],
  [
    "an order of drugs",
    "/DrugOrders",
    (accountId) => open("PrescriptionOrder", { accountId }),
    [chooseDrug, () => press("Dalej")],
    () => press("Potwierdź swoje zamówienie"),
  ],
  ["papers", "/MyDocuments", openPapers, [() => pressText(/lekarz/)], () => press("Prześlij dokumenty")],
  ["a photo of the skin", "/DermaAnalysis", openPhoto, [() => press("Wybierz plik")], () => press(/Prześlij zdjęcie/)],
])(
  "what is begun stays as it was left, and goes out so, whatever is begun above it for another child: %s",
  async (...row) => {
    const [, path, begin, steps, finish, alsoSent = ""] = row;
    await renderStack();
    await begin(JAN);
    for (const step of steps) {
      await step();
      const [left, place] = [readScreen(), navigationRef.getRootState()?.routes.length ?? 0];
      await begin(ZOFIA);
      for (const again of steps) await again();
      while ((navigationRef.getRootState()?.routes.length ?? 0) > place) await act(async () => goBack());
      await waitFor(() => expect(readScreen()).toEqual(left));
    }
    await finish();
    const findSent = () => app.requestsTo(path).find(({ method }) => method === "POST");
    await waitFor(() => expect(findSent()).toBeDefined());
    const sent = JSON.stringify(findSent()?.body);
    expect(sent).toContain(String(JAN));
    expect(sent).not.toContain(String(ZOFIA));
    expect(sent).toContain(alsoSent);
  },
);

test("whoever is chosen for a search isn't chosen for the lists, and finds it again as it was", async () => {
  const [first, second] = accountStore.subAccounts;
  const findService = (checked: boolean) => screen.findByRole("radio", { name: /^Konsultacja dermatologa/, checked });
  const search = async ({ label }: typeof first) => {
    await act(async () => navigate("FiltersSearch", { accountId: undefined }));
    await pressText(label);
    expect(await screen.findByRole("button", { name: new RegExp(label) })).toBeVisible();
  };
  await renderStack();
  await search(first);
  await fireEvent.press(await findService(false));
  for (const [child, isKept] of [
    [first, true],
    [second, false],
  ] as const) {
    await act(async () => goBack());
    expect(accountStore.isAllAccount).toBe(true);
    await search(child);
    await findService(isKept);
  }
  // A child's record leads there, and on to the services.
  await act(async () => navigate("FiltersSearch", { accountId: first.id }));
  expect(await screen.findByRole("button", { name: new RegExp(first.label) })).toBeVisible();
  await act(async () => navigate("FiltersSearch", { accountId: first.id, toFiltersSearchServices: true }));
  expect([shownRoute(), accountStore.isAllAccount]).toEqual(["FiltersSearchServices", true]);
});

const reorderFromVisit = async () => {
  const { data } = await prescriptionApi.getPrescriptions({ userId: JAN, limit: 1, offset: 0 });
  await act(async () => navigate("PrescriptionReorder", { prescription: data[0] }));
  await pressText(/umów się na wizytę/);
};

test.each<[string, Step, string]>([
  ["a prescription from a past visit", reorderFromVisit, "PrescriptionReorder"],
  [
    "a document",
    () => act(async () => openContentLink("https://portal.zel.test/FiltersSearch?serviceId=1", JAN)),
    "FiltersSearch",
  ],
])("a search stays as it was left when %s leads to another one", async (_, openOther, above) => {
  await renderStack();
  await act(async () => navigate("FiltersSearch", { accountId: ZOFIA, serviceId: dermatologist.id }));
  await screen.findByRole("radio", { name: /^Konsultacja dermatologa/, checked: true });
  await waitFor(() => expect(screen.getByRole("button", { name: /^Pokaż \d/, busy: false })).toBeEnabled());
  const left = readScreen();
  await openOther();
  await screen.findByRole("button", { name: /Jan Kowalski$/ });
  await act(async () => goBack());
  expect(shownRoute()).toBe(above);
  if (above !== "FiltersSearch") await act(async () => goBack());
  expect(readScreen()).toEqual(left);
});

test("what a link has opened goes on with its own search after the screen below has ended by itself", async () => {
  await renderStack();
  await openPapers(JAN);
  const release = app.holdAnswers("/MyDocuments");
  await press("Prześlij dokumenty");
  await openSearch(ZOFIA);
  await act(release);
  const findBelow = () => navigationRef.getRootState()?.routes.find(({ name }) => name === "MyDocumentsNavigator");
  await waitFor(() => expect(findBelow()).toBeUndefined());
  await showSlots();
});
