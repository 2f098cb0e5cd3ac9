import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { bookingsApi } from "app/api/bookingsApi";
import { startBookingTests } from "app/booking/testing";
import { navigate, navigationRef, openBesides } from "app/core/navigation/navigationService";
import { fill, nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { insideScreens } from "app/navigation/insideScreens";
import { toFile } from "app/records/testing";
import { demoAccounts } from "backend/data/demoAccounts";
import { makePesel } from "backend/data/identityNumbers";

jest.mock("app/platform/appendFile", () => jest.requireActual("app/platform/appendFile.web"));

const renderStack = prepareStack({ ...insideScreens, BottomTabs: nothing });

const app = startBookingTests();
const { accountStore, modalStore, prescriptionStore } = app.stores;

const open = (...target: Parameters<typeof navigate>) => act(async () => navigate(...target));
const tick = async (name: string | RegExp) => fireEvent.press(await screen.findByRole("checkbox", { name }));
const tickAll = async () => {
  for (const box of await screen.findAllByRole("checkbox")) await fireEvent.press(box);
};

const save = () => press("Zapisz zmiany");
const accept = () => press("Zaakceptuj");

const changeEmail = async () => {
  await open("UpdateEmail");
  await fill(/email/i, "anna.nowa@zel.test");
};
const changePhone = async () => {
  await open("UpdatePhoneNumber");
  await fill("Numer telefonu", "600 700 800");
};
const changePassword = async () => {
  await open("SettingsChangePassword");
  await fill("Aktualne hasło", demoAccounts.full.password);
  await fill("Nowe hasło", "Spokojnie.2028");
  await fill("Powtórz nowe hasło", "Spokojnie.2028");
};
const changeConsents = async () => {
  await open("SettingsTerms");
  await tick("SMS");
};
const changePerson = async () => {
  await open("SettingsAuthorizedPersons");
  await press(/^Zarządzaj/);
  await fill("Imię", "Olena");
};
const choosePapers = async () => {
  await open("MyDocumentsNavigator", { screen: "MyDocuments" });
  const params = { accountId: accountStore.subAccounts[0].id, files: [toFile("wypis.pdf")] };
  await open("MyDocumentsNavigator", { screen: "MyDocumentUpload", params });
};
const orderDrugs = async () => {
  await open("PrescriptionOrder", { accountId: accountStore.subAccounts[0].id });
  await press("Nazwa leku: Wybierz lek");
  await fireEvent.press((await screen.findAllByRole("radio"))[0]);
  await tickAll();
  await press("Dalej");
};
const orderAgain = async () => {
  await open("Prescription");
  const list = prescriptionStore.prescriptions.of(accountStore);
  await waitFor(() => expect(list.isReady).toBe(true));
  const [prescription] = list.items.filter(({ drugs }) => drugs.every((drug) => drug.orderable));
  await open("PrescriptionReorder", { prescription });
  await tickAll();
};
const addChild = async () => {
  const { email, territory } = app.backend.data.accounts[0].profile;
  const person = {
    email,
    firstName: "Maja",
    lastName: "Kowalska",
    pesel: makePesel(new Date("2024-05-06"), 1122),
  };
  const child = { ...person, territory, document: { type: "None" }, consentTypes: [], subAccount: true as const };
  await open("AddChildAccountTerms", { child });
  await tick(/^Zaznacz wszystkie/);
};
const seeChild = async () => {
  await open("SettingsLinkedAccounts");
  await open("SettingsLinkedAccountsChildAccount", { subaccountId: accountStore.subAccounts[0].id });
  await fireEvent.press(await screen.findByRole("link", { name: /^Usuń konto/ }));
};
const seeVisit = async () => {
  const [item] = await bookingsApi.getUpcoming();
  await open("HomeBookingFuture", { item });
  await press("Anuluj wizytę");
};

const openCart = async () => {
  await app.book();
  await open("ScheduleCart");
  await fireEvent.press((await screen.findAllByText("Zrezygnuj"))[0]);
};
const fillDeclaration = async () => {
  await open("DeclarationNavigator", { accountId: undefined, screen: "Management" });
  await press(/^Zobacz: /);
  await screen.findByText("Podpisz Profilem Zaufanym");
};
const rate = async () => {
  await open("AppRatingNavigator");
  await press("Podoba mi się");
};

test.each<[string, () => Promise<void>, () => unknown, leadsOn?: boolean]>([
  ["a new e-mail address", changeEmail, save],
  ["a new phone number", changePhone, save],
  ["a new password", changePassword, () => press("Ustaw hasło")],
  ["consents", changeConsents, accept],
  ["an authorised person", changePerson, accept],
  ["papers", choosePapers, () => press("Prześlij dokumenty")],
  ["an order of drugs", orderDrugs, () => press("Potwierdź swoje zamówienie")],
  ["a repeated order of drugs", orderAgain, () => press("Dalej")],
  ["a new child", addChild, () => press("Dodaj konto")],
  ["a child's account to be deleted", seeChild, () => app.pressAlertButton(1)],
  ["a cancelled visit", seeVisit, () => modalStore.cancelBookingModal?.onPressYes()],
  ["the last visit of a cart, given up", openCart, () => app.pressAlertButton(1)],
  ["a declaration to be signed", fillDeclaration, () => press("Podpisz Profilem Zaufanym"), true],
  ["praise for the app", rate, () => press("Oceń aplikację w sklepie"), true],
])("whom a message leads away while this is sent stays there: %s", async (_, begin, send, leadsOn = false) => {
  await renderStack();
  await begin();
  const form = navigationRef.getCurrentRoute()?.key;
  const letGo = app.holdAnswers();
  await act(async () => {
    send();
  });
  await act(async () => openBesides("FaqMenu"));
  await act(letGo);
  // A form that is done with isn't there any more for who comes back.
  const isThere = () => JSON.stringify(navigationRef.getRootState()).includes(`"${form}"`);
  await waitFor(async () => {
    await act(async () => modalStore.hideNotice());
    expect(isThere()).toBe(leadsOn);
  });
  expect(shownRoute()).toBe("FaqMenu");
});
