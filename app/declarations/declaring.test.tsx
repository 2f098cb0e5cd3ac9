import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { accountScreens } from "app/account/screens";
import type { PozPersonnel } from "app/core/entities/declaration";
import { goBack, navigate, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, returnToApp, shownRoute } from "app/core/navigation/testing";
import { declarationsScreens } from "app/declarations/screens";
import { startPatientTests } from "app/session/testing";

jest.mock("app/platform/webView", () => ({ WebView: "WebView" }));

const { CompleteUserDataAddress, CompleteUserDataConfirmation } = accountScreens;
const renderStack = prepareStack({
  Home: nothing,
  PersonnelDetails: nothing,
  PdfView: nothing,
  CompleteUserDataAddress,
  CompleteUserDataConfirmation,
  ...declarationsScreens,
});

const [ZOFIA, JAN] = [10402, 10403];

const app = startPatientTests();
const { declarationForm, declarationStore } = app.stores;
beforeEach(() => renderStack());

const expectRoute = (name: string) => waitFor(() => expect(shownRoute()).toBe(name));
const open = (autoSelectAccountForDeclaration?: boolean) =>
  act(async () =>
    navigate("DeclarationNavigator", {
      accountId: undefined,
      screen: "Management",
      params: { autoSelectAccountForDeclaration },
    }),
  );
const child = (id: number) => app.backend.data.accounts[0].children.filter((profile) => profile.id === id)[0];
const forget = (userId: number, role?: string) => {
  const { data } = app.backend;
  data.declarations = data.declarations.filter(
    ({ person, declarationType }) => person.id !== userId || (role && declarationType !== role),
  );
};

test("each of the family sees where their declaration stands, and those that couldn't be read are asked for again", async () => {
  app.backend.faults.add({ path: `/Declaration?userId=${JAN}`, status: 500, times: 1 });
  await open();
  await screen.findByText("Nie udało się sprawdzić tej deklaracji.");
  expect(screen.getAllByText("Złożona deklaracja w")).toHaveLength(2);
  await press("Spróbuj ponownie: Jan");
  await screen.findByText(/^Wypełniłeś\/aś deklaracje/);
  const { allRealAccounts, chooseAccount } = app.stores.accountStore;
  await act(async () => chooseAccount(allRealAccounts.filter(({ id }) => id === JAN)[0]));
  expect(screen.queryByText("Złożona deklaracja w")).toBeNull();
  await press("Zobacz");
  await expectRoute("Submit");
  expect(declarationForm.declarationToEdit?.userId).toBe(JAN);
});

test("a filled declaration in which somebody is missing is completed first", async () => {
  forget(JAN, "Doctor");
  await open();
  await press(/^Zobacz: /);
  await expectRoute("SelectPersonnel");
});

test.each([
  ["starts with the only one who has none", () => undefined, "SelectPersonnel"],
  ["leaves the choice between two", () => Object.assign(child(ZOFIA), { pozDek: false }), "Management"],
  [
    "doesn't ask again for what waits to be signed",
    () => {
      const { saveDeclarationStatusItem } = declarationStore;
      const [{ facility }] = app.backend.data.declarations;
      saveDeclarationStatusItem("sentUnsigned", JAN, facility);
    },
    "Management",
  ],
])("a message about declarations %s", async (_, prepare, route) => {
  prepare();
  await act(async () => app.stores.authStore.profile.getUserData());
  await open(true);
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).not.toMatchObject({ params: { autoSelectAccountForDeclaration: true } }),
  );
  await expectRoute(route);
  await act(async () => goBack());
  await expectRoute(route === "Management" ? "Home" : "Management");
});

test("a missing address is completed on the way, for the child alone", async () => {
  const { authStore } = app.stores;
  forget(JAN);
  child(JAN).territory = { ...child(JAN).territory, code: "" };
  await act(async () => authStore.profile.getUserData());
  await open();
  await press(/^Wypełnij deklarację POZ/);
  await fireEvent.press(await screen.findByRole("checkbox", { name: "Adres taki sam jak rodzica/opiekuna" }));
  await press("Dalej");
  await screen.findByText("Potwierdź swoje dane");
  expect(screen.queryByText("Wizyta dla:")).toBeNull();
  await press("Potwierdź");
  await expectRoute("SelectPersonnel");
  expect(declarationForm.declarationToEdit?.userId).toBe(JAN);
  await act(async () => goBack());
  await expectRoute("Management");
  expect(screen.getAllByText("Złożona deklaracja w")).toHaveLength(2);
});

test("whoever has no PESEL says whether a midwife belongs to the declaration", async () => {
  forget(JAN);
  child(JAN).pesel = "";
  await act(async () => app.stores.authStore.profile.getUserData());
  app.backend.faults.add({ path: "/Personnel/GetPozPersonnelInFacilityByRole", status: 500, times: 3 });
  await open();
  await press(/^Wypełnij deklarację POZ/);
  await waitFor(() => expect(screen.getAllByText("Spróbuj ponownie")).toHaveLength(3));
  await press("Dalej");
  await screen.findByText("Nie wybrano lekarza");
  for (const rest of [2, 1]) {
    await fireEvent.press(screen.getAllByText("Spróbuj ponownie")[0]);
    await waitFor(() => expect(screen.getAllByText("Spróbuj ponownie")).toHaveLength(rest));
  }
  await screen.findByText("Nie wybrano położnej");
  await fireEvent.press(screen.getByRole("checkbox", { name: "Jestem mężczyzną" }));
  expect(screen.queryByText("Wybierz położną")).toBeNull();
  await press("Dalej");
  await screen.findByText("I. Dane dotyczące świadczeniobiorcy");
  expect(screen.queryByText("Dane\npołożnej")).toBeNull();
});

test("another doctor is declared, but not signed for in the middle of a change", async () => {
  await open();
  await press(/^Zobacz: /);
  await fireEvent.press(await screen.findByText("Edytuj deklarację"));
  await waitFor(() => expect(declarationForm.doctor).not.toBeNull());
  const nameOf = ({ firstName, lastName }: PozPersonnel) => `${firstName} ${lastName}`;
  const other = declarationForm.availableDoctor.filter(({ id }) => id !== declarationForm.doctor?.id)[0];
  await press(new RegExp(nameOf(declarationForm.doctor as PozPersonnel)));
  await fireEvent.press(await screen.findByRole("radio", { name: nameOf(other) }));
  await press("Dalej");
  expect(declarationForm.declarationToEdit?.sectionDoctor?.personnel.id).toBe(other.id);
  await screen.findByText(child(JAN).pesel);
  await press("Dalej");
  await fireEvent.press(await screen.findByRole("radio", { name: /^po raz trzeci/ }));
  for (const _ of ["DoctorProvider", "PatientForm", "SelectPersonnel"]) await act(async () => goBack());
  await expectRoute("Submit");
  expect(screen.queryByText("Podpisz w placówce")).toBeNull();
  await press("Edytuj deklarację");
  await expectRoute("SelectPersonnel");
  // What was given up is neither shown nor signed later on.
  for (const _ of ["SelectPersonnel", "Submit"]) await act(async () => goBack());
  await press(/^Zobacz: /);
  await screen.findByText("Podpisz w placówce");
  const { facility, personnel } = app.backend.data.declarations.filter(({ person }) => person.id === JAN)[0];
  screen.getByText(facility.name);
  expect(declarationForm.declarationToEdit?.sectionDoctor?.personnel.id).toBe(personnel.id);
});

test("each role's own form is shown", async () => {
  await open();
  await press(/^Zobacz: /);
  // What it looks like matters elsewhere, and drawing it takes long.
  app.backend.faults.add({ path: "/pdf/v1/filler", body: "%PDF", contentType: "application/pdf" });
  await press("Podgląd wypełnionej deklaracji (Pielęgniarka)");
  await expectRoute("PdfView");
  expect(app.requestsTo("/pdf/v1/filler")).toMatchObject([{ body: { fileName: "nurse-declaration.pdf" } }]);
});

test("a declaration that the facility hasn't got isn't called sent", async () => {
  await open();
  await press(/^Zobacz: /);
  app.backend.faults.add({ path: "/pdf/v1/filler/send", status: 500 });
  await press("Podpisz w placówce");
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
});

test("whoever signs at the facility finds it signed on the page that they have left open", async () => {
  await open();
  await press(/^Zobacz: /);
  await press("Podpisz w placówce");
  await waitFor(() => expect(app.shownAlert()).toMatch(/^Deklaracja/));
  await act(() => app.pressAlertButton());
  await screen.findByText(/^Dziękujemy za przesłanie deklaracji/);
  await fetch(`${app.backend.address}/control/signature`, { method: "POST", body: JSON.stringify({ userId: JAN }) });
  await returnToApp();
  await waitFor(() => expect(screen.getAllByText("Złożona deklaracja w")).toHaveLength(3));
});

test.each([
  ["has signed", "/verifyDocumentSignature", "VerifyWKDocumentSignature"],
  ["was sent away", "/FirstLoginWhyZel", "Submit"],
])("whoever %s at the login node comes back", async (_, address, route) => {
  await open();
  await press(/^Zobacz: /);
  await press("Podpisz Profilem Zaufanym");
  const { onAddress, uri } = (await screen.findByTestId("signing")).props;
  for (const url of [uri, `https://login.test${address}`]) await act(async () => onAddress({ url }));
  await expectRoute(route);
});

test("an address of the login node that no signature has led to leads to the declarations", async () => {
  await act(async () =>
    navigate("DeclarationNavigator", { accountId: undefined, screen: "VerifyWKDocumentSignature" }),
  );
  await expectRoute("Management");
});

test("a signature whose way to the facility was cut is sent once more", async () => {
  await open();
  await press(/^Zobacz: /);
  const session = await act(async () => declarationStore.initSigningDeclaration(declarationForm.papers));
  await fetch(`${session?.uri.split("?")[0]}/decision?decision=sign`);
  const answer = { path: "/pdf/v1/document-signature/retrieve-and-send", cut: true, times: 1 };
  app.backend.faults.add(answer);
  app.backend.faults.add({ path: "/Declaration", cut: true, times: 1 });
  await act(async () =>
    navigate("DeclarationNavigator", { accountId: undefined, screen: "VerifyWKDocumentSignature", params: session }),
  );
  await screen.findByText("Nie wiemy, czy podpisana deklaracja do nas dotarła");
  app.backend.faults.add(answer);
  await press("Spróbuj ponownie");
  await screen.findByText("Nie udało się podpisać dokumentów");
  app.backend.faults.add({ ...answer, afterwards: true });
  await press("Spróbuj ponownie");
  await screen.findByText("Udało się podpisać dokumenty");
  expect(screen.queryByText("Spróbuj ponownie")).toBeNull();
});
