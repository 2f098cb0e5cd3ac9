import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { entries, handleNavigationPress } from "app/core/navigation/navigationGate";
import { navigate, navigationRef, openAsTold, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, pressText, shownRoute } from "app/core/navigation/testing";
import { getMenuSections } from "app/home/getMenuSections";
import { insideScreens } from "app/navigation/insideScreens";
import { prescriptionApi } from "app/records/prescriptions/prescriptionApi";
import { startPatientTests } from "app/session/testing";

jest.mock("app/platform/webView", () => ({ WebView: "WebView" }));

const [ANNA, JAN] = [10401, 10403];
const [FAMILY_DOCTOR_VISIT, FAMILY_DOCTOR_CALL] = [5137, 5857];

const renderStack = prepareStack({ ...insideScreens, BottomTabs: nothing });

const app = startPatientTests();
beforeEach(() => renderStack());

test.each([
  [
    "the questions before a service",
    async () => {
      await act(async () => navigate("FiltersSearch", { accountId: JAN, serviceId: FAMILY_DOCTOR_CALL }));
      await pressText("Źle się czuję");
      await pressText(/^Boli mnie brzuch/);
    },
  ],
  [
    "an order of drugs",
    async () => {
      await act(async () => navigate("PrescriptionOrder", { accountId: JAN }));
      await pressText(/umów się na wizytę/);
    },
  ],
  [
    "an order for which no doctor has seen him lately",
    async () => {
      app.backend.faults.add({ path: "/Prescriptions/Eligibility", body: { isEligible: false } });
      await act(async () => navigate("Prescription", { accountId: undefined }));
      await press("Zamów receptę");
      await pressText("Jan Kowalski");
      await waitFor(() => expect(app.shownAlert()).toBeDefined());
      await act(() => app.pressAlertButton(1));
    },
  ],
  [
    "a prescription",
    async () => {
      const { data } = await prescriptionApi.getPrescriptions({ userId: JAN, limit: 1, offset: 0 });
      await act(async () => navigate("PrescriptionReorder", { prescription: data[0] }));
      await pressText(/umów się na wizytę/);
    },
  ],
])("what was begun for a child leads to a search for the same child: %s", async (_, lead) => {
  await lead();
  await waitFor(() => expect(shownRoute()).toBe("FiltersSearch"));
  await screen.findByRole("button", { name: /Jan Kowalski$/ });
});

const readChoice = async () => (await screen.findByRole("button", { name: /^Wybierz konto/ })).props.accessibilityLabel;

test.each([
  [
    "prescriptions, from the questions before a service",
    async () => {
      await act(async () => navigate("FiltersSearch", { accountId: JAN, serviceId: FAMILY_DOCTOR_CALL }));
      await pressText(/^Kończą mi się leki/);
    },
  ],
  [
    "referrals, where the backend names them",
    async () => act(async () => openAsTold({ screen: "Referrals" }, { accountId: JAN })),
  ],
  [
    "the analysis of a photo of the skin, where the backend names it",
    async () => act(async () => openAsTold({ screen: "KelVoroNavigator" }, { accountId: JAN })),
  ],
  [
    "the declaration that the public fund asks for",
    async () => {
      await act(async () => navigate("FiltersSearch", { accountId: JAN, serviceId: FAMILY_DOCTOR_VISIT }));
      await pressText(/NFZ/);
      await act(() => app.pressAlertButton(0));
    },
  ],
  [
    "the declaration without which nobody orders drugs",
    async () => {
      app.stores.modalStore.openCantOrderDrugModal(true, JAN);
      await act(() => app.pressAlertButton(0));
    },
  ],
  [
    "the declaration that home offers",
    async () => {
      const { dashboardStore } = app.stores;
      const [card] = dashboardStore.suggestions.filter(({ type }) => type === "declaration");
      await act(async () => dashboardStore.onPressItemDashboardButton(card));
    },
  ],
])(
  "a list that a child's record leads to shows the child, and others show whom they have shown before: %s",
  async (_, lead) => {
    const { accountStore } = app.stores;
    for (const account of accountStore.allFilterAccounts) {
      await act(async () => accountStore.chooseAccount(account));
      await lead();
      await waitFor(async () => expect(await readChoice()).toBe("Wybierz konto: Jan Kowalski"));
      // As a message does.
      await act(async () => openBesides("TestResults"));
      await waitFor(async () => expect(await readChoice()).toBe(`Wybierz konto: ${account.label}`));
      await act(async () => navigate("BottomTabs"));
    }
  },
);

test("declarations that are open for one child show another whose record leads back to them", async () => {
  const { subAccounts } = app.stores.accountStore;
  for (const { id, label } of subAccounts) {
    await act(async () => navigate("DeclarationNavigator", { screen: "Management", accountId: id }));
    await waitFor(async () => expect(await readChoice()).toBe(`Wybierz konto: ${label}`));
  }
});

test("the menu leads from a child's documents to those of whoever is chosen", async () => {
  const opens = getMenuSections({
    ...{ isGuestAccount: false, isFull: () => true, rights: [], isSideColumn: true },
    setDeclarationStartingRoute: () => {},
  }).flat();
  const press = () => act(async () => opens.find(({ tx }) => tx === "menu.myDocuments")?.onPress());
  await press();
  const choice = await readChoice();
  await act(async () => navigate("MyDocumentsNavigator", { screen: "MyDocuments", params: { accountId: JAN } }));
  await waitFor(async () => expect(await readChoice()).toBe("Wybierz konto: Jan Kowalski"));
  await press();
  await waitFor(async () => expect(await readChoice()).toBe(choice));
});

const bookByMenu = () => handleNavigationPress(entries.bookVisit, app.stores.authStore);

test.each([
  ["from the menu", bookByMenu],
  ["what a package covers", () => navigate("FiltersSearch", { accountId: undefined, serviceId: FAMILY_DOCTOR_CALL })],
])("whoever books %s says for whom, though a search for a child is open below", async (_, book) => {
  await act(async () => bookByMenu());
  await pressText("Jan Kowalski");
  await screen.findByRole("button", { name: /Jan Kowalski$/ });
  await act(async () => navigate("DeclarationNavigator", { screen: "Management", accountId: JAN }));
  await act(async () => book());
  await screen.findByText("Dla kogo umawiasz wizytę?");
});

test("a list that lies below isn't empty when a child's record leads back to it", async () => {
  await act(async () => navigate("HomeMyBooking"));
  await act(async () => navigate("Prescription", { accountId: JAN }));
  await screen.findAllByText(/^Recepta wystawiona/);
  await act(async () => openAsTold({ screen: "HomeMyBooking" }, { accountId: JAN }));
  await screen.findAllByText(/^Wizyta zakończona/);
});

test("an order of drugs that starts at once is the child's for whom it was meant", async () => {
  const { accountStore } = app.stores;
  for (const account of accountStore.allFilterAccounts) {
    await act(async () => accountStore.chooseAccount(account));
    await act(async () => navigate("Prescription", { accountId: JAN, autoInitializeOrder: true }));
    await waitFor(() => expect(shownRoute()).toBe("PrescriptionOrder"));
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ accountId: JAN });
    await act(async () => navigate("BottomTabs"));
  }
});

test("what a parent proves on a child's page extends the account of that child", async () => {
  const { accountStore, authStore } = app.stores;
  for (const child of app.backend.data.accounts[0].children) child.level = "Incomplete";
  await act(() => authStore.profile.getUserData());
  for (const account of accountStore.allFilterAccounts) {
    await act(async () => accountStore.chooseAccount(account));
    await act(async () => navigate("SettingsLinkedAccountsChildAccount", { subaccountId: JAN }));
    await pressText("Rozszerz konto");
    await screen.findByText("Jan Kowalski");
    await press(/^Zaloguj się przez/);
    const { onAddress } = (await screen.findByTestId("loginNode")).props;
    await act(async () => onAddress({ url: "https://login.test/wkresult?success=true" }));
    await screen.findByText(/^Operacja rozszerzenia/);
    expect(app.requestsTo("/wk/v1/sso/verification").at(-1)?.body).toMatchObject({ firstName: "JAN" });
    await act(async () => navigate("BottomTabs"));
  }
});

test("the tests before an employee's examination are looked for for the employee, after a search for a child", async () => {
  await act(async () => navigate("FiltersSearch", { accountId: JAN }));
  await screen.findByRole("button", { name: /Jan Kowalski$/ });
  await act(async () => navigate("BottomTabs"));
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "OccupationalReferralList" }));
  await press(/^Zaplanuj badanie/);
  await pressText("ZEL Toruń");
  await fireEvent.press((await screen.findAllByRole("button", { name: /^Wybierz/ }))[0]);
  await waitFor(() => expect(app.requestsTo("/GetScheduler").at(-1)?.body).toMatchObject({ userId: ANNA }));
});
