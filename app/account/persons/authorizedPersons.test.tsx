import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { SettingsAuthorizedPersonEditScreen } from "app/account/persons/SettingsAuthorizedPersonEditScreen";
import { SettingsAuthorizedPersonsScreen } from "app/account/persons/SettingsAuthorizedPersonsScreen";
import { fill, prepareStack, press } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";
import { makePesel } from "backend/data/identityNumbers";

const renderStack = prepareStack({
  SettingsAuthorizedPersons: { screen: SettingsAuthorizedPersonsScreen },
  SettingsAuthorizedPersonEdit: { screen: SettingsAuthorizedPersonEditScreen },
});

const app = startSessionTests();

const personsOf = (id: number) => app.backend.data.authorizedPersons.get(id) ?? [];
const tick = async (name: string) => fireEvent.press(await screen.findByRole("checkbox", { name }));
const fillNames = async () => {
  await fill("Imię", "Olena ");
  await fill("Nazwisko", "Kovalenko");
  await fill("Numer telefonu", "+48 600700800");
};
const openForm = async () => {
  await app.signIn();
  await renderStack();
  await press("Dodaj następną osobę");
  await fillNames();
  await tick("Osoba nie posiada numeru PESEL");
  await fill("Numer dokumentu", "AB123456");
};

test("a person without a PESEL number is added by a document, gets one, and is removed", async () => {
  await openForm();
  await Promise.all([press("Zaakceptuj"), press("Zaakceptuj")]);
  await screen.findByText("Osoby upoważnione 2/3");
  expect(personsOf(10401)).toHaveLength(2);
  const document = { id: "AB123456", type: "passport" };
  const names = { firstName: "Olena", lastName: "Kovalenko", phone: "600700800" };
  expect(personsOf(10401)[1]).toEqual({ id: expect.any(Number), ...names, document });
  expect(screen.getByText(/Paszport: *AB123456/)).toBeOnTheScreen();
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await fireEvent.press(screen.getByText(/600 ?700 ?800/));
  expect(openURL).toHaveBeenCalledWith("tel:600700800");

  await press("Zarządzaj: Olena Kovalenko");
  await tick("Osoba nie posiada numeru PESEL");
  await fill("PESEL", makePesel(new Date("2024-05-06"), 1234));
  await press("Zaakceptuj");
  expect(await screen.findByText("Wprowadzono PESEL osoby małoletniej")).toBeOnTheScreen();
  const pesel = makePesel(new Date("1990-05-05"), 1234);
  await fill("PESEL", pesel);
  await press("Zaakceptuj");
  await screen.findByText("Osoby upoważnione 2/3");
  expect(personsOf(10401)[1]).toEqual({ id: expect.any(Number), ...names, pesel });

  await press("Zarządzaj: Olena Kovalenko");
  await press("Usuń: Osoba upoważniona");
  await act(async () => app.pressAlertButton());
  await screen.findByText("Osoby upoważnione 1/3");
  expect(screen.queryByText(/Kovalenko/)).toBeNull();
  expect(personsOf(10401)).toMatchObject([{ firstName: "Tomasz" }]);
});

test("a removal without an answer is taken for done once the person is gone", async () => {
  await app.signIn();
  await renderStack();
  await press(/^Zarządzaj/);
  await press("Usuń: Osoba upoważniona");
  app.backend.faults.add({ method: "DELETE", path: "/AuthorizedPersons", cut: true, afterwards: true, times: 1 });
  await act(async () => app.pressAlertButton());
  await screen.findByText("Osoby upoważnione 0/3");
  expect(app.shownAlert()).toBeUndefined();
});

test("three persons are enough", async () => {
  const [person] = personsOf(10401);
  app.backend.data.authorizedPersons.set(
    10401,
    // At the reception other documents are taken, too.
    [1, 2, 3].map((id) => ({ ...person, id, document: { id: `X${id}`, type: "residenceCard" as "other" } })),
  );
  await app.signIn();
  await renderStack();
  await screen.findByText("Osoby upoważnione 3/3");
  expect(screen.getByText(/Inny: *X3/)).toBeOnTheScreen();
  expect(screen.queryByText("Dodaj następną osobę")).toBeNull();
});

test("what couldn't be saved stays in the form, and what was saved without an answer isn't saved again", async () => {
  await openForm();
  app.backend.faults.add({ method: "POST", path: "/AuthorizedPersons", status: 500, times: 1 });
  await press("Zaakceptuj");
  await waitFor(() => expect(app.shownAlert()).toMatch(/^Nie udało się dodać nowej osoby/));
  expect(screen.getByLabelText("Nazwisko")).toHaveDisplayValue("Kovalenko");

  await act(async () => app.pressAlertButton());
  app.backend.faults.add({ method: "GET", path: "/AuthorizedPersons", cut: true, times: 1 });
  await press("Zaakceptuj");
  await waitFor(() => expect(app.stores.modalStore.alertModal?.description).toMatch(/^Nie wiemy, czy zmiana/));
  expect(personsOf(10401)).toHaveLength(1);

  await act(async () => app.pressAlertButton());
  app.backend.faults.add({ method: "POST", path: "/AuthorizedPersons", cut: true, afterwards: true, times: 1 });
  await press("Zaakceptuj");
  await screen.findByText("Osoby upoważnione 2/3");
  expect(personsOf(10401)).toHaveLength(2);
});

test("what one patient couldn't save isn't taken for saved when another one tries it", async () => {
  const { saveAuthorizedPerson } = app.stores.authorizedPersonStore;
  const [{ id, ...person }] = personsOf(10401);
  const other = { ...person, lastName: "Sąsiad" };
  await app.signIn();
  app.backend.faults.add({ method: "POST", path: "/AuthorizedPersons", cut: true, times: 1 });
  expect(await saveAuthorizedPerson(other)).toBe(false);
  app.stores.authStore.logout();
  app.backend.data.authorizedPersons.set(10440, [{ ...person, id: 1 }]);
  await app.signIn(demoAccounts.undeclared);
  expect(await saveAuthorizedPerson(other)).toBe(true);
  expect(personsOf(10440)).toMatchObject([person, other]);
});

test.each([
  ["a list", "/AuthorizedPersons"],
  ["a declaration", "/Users"],
])("%s that couldn't be loaded counts nobody and offers no choice", async (_, path) => {
  await app.signIn();
  app.backend.faults.add({ method: "GET", path, status: 500, times: 1 });
  await renderStack();
  await press("Spróbuj ponownie");
  await screen.findByText("Osoby upoważnione 1/3");
});

test("who declares that nobody is authorised adds nobody, once the backend has the declaration", async () => {
  await app.signIn(demoAccounts.undeclared);
  await renderStack();
  const box = await screen.findByRole("checkbox", { name: /Nie upoważniam nikogo/ });
  app.backend.faults.add({ path: "/Users/Consents", status: 500, times: 1 });
  await fireEvent.press(box);
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect(box).not.toBeChecked();
  expect(screen.getByText("Dodaj następną osobę")).toBeOnTheScreen();

  await act(async () => app.pressAlertButton());
  app.backend.faults.add({ path: "/Users/Consents", cut: true, afterwards: true, times: 1 });
  await fireEvent.press(box);
  expect(screen.queryByText("Dodaj następną osobę")).toBeNull();
  await waitFor(() => expect(box).toBeChecked());
  expect(app.shownAlert()).toBeUndefined();
  expect(screen.queryByText("Dodaj następną osobę")).toBeNull();
});
