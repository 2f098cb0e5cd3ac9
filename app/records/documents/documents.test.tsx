import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import { ALL_ACCOUNTS } from "app/core/constants";
import { goBack, navigate, navigationRef, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, pressText, shownRoute } from "app/core/navigation/testing";
import { recordsScreens } from "app/records/screens";
import { toFile } from "app/records/testing";
import { startPatientTests } from "app/session/testing";

jest.mock("app/platform/appendFile", () => jest.requireActual("app/platform/appendFile.web"));

const { MyDocumentsNavigator } = recordsScreens;
const renderStack = prepareStack({ Home: nothing, MyDocumentsNavigator, FiltersSearch: nothing });

const ZOFIA = 10402;

const app = startPatientTests();
beforeEach(() => renderStack());

const heard = () => jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.lastCall?.[0];
const openPrivate = () =>
  act(async () => navigate("MyDocumentsNavigator", { screen: "MyDocuments", params: { documentTypeKey: 1 } }));

test("only what is left of the chosen files is uploaded, for the chosen child, and no doctor sees it unasked", async () => {
  const known = app.backend.data.documents.length;
  await openPrivate();
  await act(async () => {
    const files = ["Wypis.pdf", "Wypis.pdf"].map(toFile);
    navigate("MyDocumentsNavigator", { screen: "MyDocumentUpload", params: { accountId: undefined, files } });
  });
  await fireEvent.press(await screen.findByRole("radio", { name: "Jan Kowalski" }));
  await press("Wybierz konto: Jan Kowalski");
  await fireEvent.press(screen.getByRole("radio", { name: "Zofia Kowalska" }));
  // Folders can hold files of the same name.
  await fireEvent.press(screen.getAllByRole("button", { name: "Usuń: Wypis.pdf" })[1]);
  app.backend.faults.add({ method: "POST", path: "/MyDocuments", status: 500, times: 1 });
  await press("Prześlij dokumenty");
  await waitFor(() => expect(app.shownAlert()).toBeDefined());
  expect([shownRoute(), screen.getAllByText("Wypis.pdf").length]).toEqual(["MyDocumentUpload", 1]);
  await press("Prześlij dokumenty");
  await waitFor(() => expect(shownRoute()).toBe("MyDocuments"));
  expect(heard()).toBe("Dokumenty zostały przesłane");
  expect(app.backend.data.documents.slice(known)).toEqual([
    expect.objectContaining({ name: "Wypis.pdf", user: { id: ZOFIA }, sharedWithDoctor: false }),
  ]);
});

test("a document for another child than the list shows is found where it leads to", async () => {
  const { accountStore } = app.stores;
  const [zofia, jan] = accountStore.subAccounts;
  await act(async () => accountStore.chooseAccount(jan));
  await openPrivate();
  await act(async () => {
    const params = { accountId: jan.id, files: [toFile("Wypis.pdf")] };
    navigate("MyDocumentsNavigator", { screen: "MyDocumentUpload", params });
  });
  await press("Wybierz konto: Jan Kowalski");
  await fireEvent.press(screen.getByRole("radio", { name: "Zofia Kowalska" }));
  await press("Prześlij dokumenty");
  await waitFor(() => expect(shownRoute()).toBe("MyDocuments"));
  await screen.findAllByText("Wypis.pdf");
  screen.getByRole("button", { name: `Wybierz konto: ${zofia.label}` });
  await act(async () => goBack());
  await screen.findByRole("button", { name: `Wybierz konto: ${jan.label}` });
});

test("a document is found though a message has led to another child's in between", async () => {
  await openPrivate();
  await act(async () => {
    const params = { accountId: ALL_ACCOUNTS.id, files: [toFile("Wypis.pdf")] };
    navigate("MyDocumentsNavigator", { screen: "MyDocumentUpload", params });
  });
  await fireEvent.press(await screen.findByRole("radio", { name: "Jan Kowalski" }));
  await act(async () => openBesides("MyDocumentsNavigator", { screen: "MyDocuments" }));
  await press("Wybierz konto: Wszyscy");
  await fireEvent.press(screen.getByRole("radio", { name: "Zofia Kowalska" }));
  await act(async () => goBack());
  await press("Prześlij dokumenty");
  await waitFor(() => expect(shownRoute()).toBe("MyDocuments"));
  await screen.findAllByText("Wypis.pdf");
});

test("a document is called deleted only once it is", async () => {
  const { data } = app.backend;
  data.documents = data.documents.filter(({ deleteAvailable }) => deleteAvailable).slice(0, 1);
  await openPrivate();
  const remove = async () => {
    await press(/^Usuń/);
    await act(async () => app.pressAlertButton(1));
  };
  app.backend.faults.add({ method: "DELETE", path: "/", status: 500, times: 1 });
  await remove();
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect(heard()).not.toBe("Dokument został usunięty");
  await remove();
  await waitFor(() => expect(heard()).toBe("Dokument został usunięty"));
  expect(data.documents).toEqual([]);
});

test("what follows from a child's document is booked for the child", async () => {
  const { data } = app.backend;
  data.documents = data.documents.filter(({ source, user }) => source === "dermaAnalysis" && user.id === ZOFIA);
  await act(async () => navigate("MyDocumentsNavigator", { screen: "MyDocuments" }));
  // As a message does while the screen is open.
  await openPrivate();
  await press(/^Umów wizytę u dermatologa: /);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: "FiltersSearch", params: { accountId: ZOFIA } });
});

test("an open document isn't marked as shared unless the doctor can see it", async () => {
  const { data } = app.backend;
  data.documents = data.documents.filter(({ sharedWithDoctor }) => sharedWithDoctor === false);
  await openPrivate();
  await pressText(data.documents[0].name);
  const box = () => screen.getByRole("checkbox", { name: "Udostępnij lekarzowi" });
  app.backend.faults.add({ method: "PATCH", path: "/MyDocuments", status: 500, delayMs: 100, times: 1 });
  await fireEvent.press(box());
  expect(box()).toBeChecked();
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  await waitFor(() => expect(box()).not.toBeChecked());
  await fireEvent.press(box());
  await waitFor(() => expect(box()).toBeChecked());
});
