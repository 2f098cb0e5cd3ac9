import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { UpdateEmailScreen } from "app/account/myData/UpdateEmailScreen";
import { UpdatePhoneNumberScreen } from "app/account/myData/UpdatePhoneNumberScreen";
import { UserDataScreen } from "app/account/myData/UserDataScreen";
import type { UserRecord } from "app/core/entities/account";
import { formatDate } from "app/core/helpers/dates";
import { goBack, navigate, openBesides } from "app/core/navigation/navigationService";
import { fill, nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const renderStack = prepareStack({
  HomeMenu: nothing,
  UserData: { screen: UserDataScreen },
  UpdateEmail: { screen: UpdateEmailScreen },
  UpdatePhoneNumber: { screen: UpdatePhoneNumberScreen },
});

const app = startSessionTests();

const open = async (
  demo: { email: string; password: string },
  choose?: (user: UserRecord) => UserRecord | undefined,
) => {
  await app.signIn(demo);
  await renderStack();
  const { user } = app.stores.authStore;
  await act(async () => navigate("UserData", { childId: user ? choose?.(user)?.id : undefined }));
};
const edit = async (flat: string) => {
  await press("Edycja");
  await fill("Nr lokalu", flat);
};
const answer = (position: number) => act(async () => app.pressAlertButton(position));
const [discard, save] = [0, 1];
const [stay, leave] = [0, 1];
const secondChild = ({ linkedAccounts }: UserRecord) => linkedAccounts?.[1];

test("a child's data stand under their names, with the parent's contacts", async () => {
  const [{ profile, children }] = app.backend.data.accounts;
  const [, child] = children;
  const street = { name: "Leśna", local1: "7", local2: "" };
  const places = { county: { id: 1, name: "piaseczyński" }, municipality: { id: 2, name: "Góra" } };
  child.territory = { ...child.territory, ...places, street };
  await open(demoAccounts.full, secondChild);
  await screen.findByText("Dane dziecka");
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  const expected = {
    ...{ Imię: "Jan", Nazwisko: "Kowalski", PESEL: child.pesel },
    "Data urodzenia": formatDate(child.birthDate, "dd-MM-yyyy"),
    ...{ "Adres email": profile.email, "Telefon kontaktowy": "+48 501\u00a0200\u00a0301" },
    ...{ "Kod pocztowy": child.territory.code, Województwo: "mazowieckie", Powiat: "piaseczyński", Gmina: "Góra" },
    ...{ Miejscowość: child.territory.city.name, Ulica: "Leśna", "Numer domu": "7" },
  };
  const shown = Object.keys(expected).map((name) => [name, texts[texts.indexOf(name) + 1]]);
  expect(Object.fromEntries(shown)).toEqual(expected);

  await press("Jak to zmienić?: Imię");
  expect(app.shownAlert()).toMatch("imienia");
  await answer(0);
  await press("Jak to zmienić?: PESEL");
  expect(app.shownAlert()).toMatch("PESEL");
});

test("a child's new address is saved for the child, and stays typed until it is", async () => {
  const [{ profile, children }] = app.backend.data.accounts;
  const [, child] = children;
  // No dictionary knows this street.
  child.territory = { ...child.territory, street: { name: "Leśna", local1: "7", local2: "" } };
  await open(demoAccounts.full, secondChild);
  await screen.findByText("Dane dziecka");
  await edit("99");
  app.backend.faults.add({ method: "PUT", path: "/Users", status: 500, times: 1 });
  await press("Zapisz dane");
  await waitFor(() => expect(app.shownAlert()).toMatch("Czy chcesz zapisać"));
  await answer(save);
  await waitFor(() => expect(app.shownAlert()).toMatch("Wystąpił błąd podczas zapisywania"));
  await answer(0);
  expect(screen.getByLabelText("Nr lokalu")).toHaveDisplayValue("99");

  await press("Zapisz dane");
  await waitFor(() => expect(app.shownAlert()).toMatch("Czy chcesz zapisać"));
  app.backend.faults.add({ method: "PUT", path: "/Users", delayMs: 300, times: 1 });
  await act(async () => {
    app.pressAlertButton(save);
  });
  // Isn't asked again, and stays until all is saved.
  await act(async () => goBack());
  expect(app.shownAlert()).toBeUndefined();
  await screen.findByText("Numer lokalu");
  expect(screen.getByText("99")).toBeOnTheScreen();
  expect([profile, ...children].map(({ territory }) => territory.street.local2)).toEqual(["12", "12", "99"]);
  expect(child.territory.street).toEqual({ name: "Leśna", local1: "7", local2: "99" });
});

test("what is changed for a child is still there after a look at the patient's own data", async () => {
  await open(demoAccounts.full, secondChild);
  await edit("99");
  await act(async () => navigate("UserData"));
  await screen.findByText("Anna");
  await act(async () => goBack());
  expect(await screen.findByLabelText("Nr lokalu")).toHaveDisplayValue("99");
});

test("a child who has left the family is said to be gone", async () => {
  await open(demoAccounts.full, () => ({ id: 1 }));
  await screen.findByText("To konto nie jest już powiązane z Twoim.");
});

test("nobody is shown the year in which the backend puts an unknown birth", async () => {
  app.backend.data.accounts[0].profile.birthDate = "0001-01-01T00:00:00";
  await open(demoAccounts.full);
  await screen.findByText("Nie podano");
});

test("the question whether to save goes with the page that it is about", async () => {
  await open(demoAccounts.full);
  await edit("99");
  await act(async () => goBack());
  expect(app.shownAlert()).toMatch("Czy chcesz zapisać");
  await act(async () => openBesides("HomeMenu"));
  expect(app.shownAlert()).toBeUndefined();
  await act(async () => goBack());
  expect(screen.getByLabelText("Nr lokalu")).toHaveDisplayValue("99");
});

test("changes are given up only by whoever says so", async () => {
  await open(demoAccounts.full);
  await edit("99");
  await press("Podgląd");
  await waitFor(() => expect(app.shownAlert()).toMatch("Czy chcesz zapisać"));
  await answer(discard);
  await screen.findByText("12");

  await edit("99");
  await fireEvent.changeText(screen.getByLabelText("Nr domu*"), "");
  await act(async () => goBack());
  await waitFor(() => expect(app.shownAlert()).toMatch("Niektóre pola nie są poprawnie wypełnione"));
  await answer(stay);
  expect(screen.getByLabelText("Nr lokalu")).toHaveDisplayValue("99");
  await act(async () => goBack());
  await waitFor(() => expect(app.shownAlert()).toBeDefined());
  await answer(leave);
  await waitFor(() => expect(shownRoute()).toBe("HomeMenu"));
  expect(app.requestsTo("/Users").filter(({ method }) => method === "PUT")).toEqual([]);
});

test.each([
  [
    "their own full account",
    demoAccounts.full,
    undefined,
    ["Zaktualizuj: Adres email", "Zaktualizuj: Telefon kontaktowy"],
  ],
  ["a basic account", demoAccounts.basic, undefined, ["Zaktualizuj: Telefon kontaktowy"]],
  ["a child's account", demoAccounts.full, secondChild, []],
])("who edits %s can change its contacts as far as allowed", async (_, demo, choose, expected) => {
  await open(demo, choose);
  await press("Edycja");
  await screen.findByLabelText("Nr domu*");
  expect(screen.queryAllByRole("link").map((link) => link.props.accessibilityLabel)).toEqual(expected);
});

test("a new e-mail address is saved without the blank that keyboards add, unless somebody else has it", async () => {
  await open(demoAccounts.full);
  await press("Edycja");
  await fireEvent.press(screen.getByRole("link", { name: /Adres email/ }));
  const save = async (email: string) => {
    await fill(/email/i, email);
    await press("Zapisz zmiany");
  };
  await save(demoAccounts.basic.email);
  await waitFor(() => expect(app.shownAlert()).toBeDefined());
  expect(shownRoute()).toBe("UpdateEmail");
  await answer(0);
  await save("anna.nowa@zel.test ");
  await waitFor(() => expect(shownRoute()).toBe("UserData"));
  expect(app.backend.data.accounts[0].profile.email).toBe("anna.nowa@zel.test");
  expect(screen.getByText("anna.nowa@zel.test")).toBeOnTheScreen();
});

test("a new phone number is saved as digits, and shown as soon as it is", async () => {
  await open(demoAccounts.full);
  await press("Edycja");
  await fireEvent.press(screen.getByRole("link", { name: /Telefon/ }));
  await fill("Numer telefonu", "600 700 800");
  app.backend.faults.add({ method: "PUT", path: "/Users", status: 500, times: 1 });
  await press("Zapisz zmiany");
  await waitFor(() => expect(app.shownAlert()).toMatch("Wystąpił błąd"));
  expect([shownRoute(), app.stores.modalStore.isVisibleNotice]).toEqual(["UpdatePhoneNumber", false]);
  await answer(0);
  await press("Zapisz zmiany");
  await waitFor(() => expect(shownRoute()).toBe("UserData"));
  expect(app.backend.data.accounts[0].profile.phone).toBe("600700800");
  expect(screen.getByText("+48 600 700 800")).toBeOnTheScreen();
});
