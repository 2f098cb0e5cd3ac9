import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AddChildAccountAddressScreen } from "app/account/family/AddChildAccountAddressScreen";
import { AddChildAccountScreen } from "app/account/family/AddChildAccountScreen";
import { AddChildAccountTermsScreen } from "app/account/family/AddChildAccountTermsScreen";
import { SettingsLinkedAccountsChildAccountScreen } from "app/account/family/SettingsLinkedAccountsChildAccountScreen";
import { SettingsLinkedAccountsScreen } from "app/account/family/SettingsLinkedAccountsScreen";
import { goBack, navigationRef, openBesides } from "app/core/navigation/navigationService";
import { fill, nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";
import { makePesel } from "backend/data/identityNumbers";

const renderStack = prepareStack({
  SettingsLinkedAccounts: { screen: SettingsLinkedAccountsScreen },
  SettingsLinkedAccountsChildAccount: { screen: SettingsLinkedAccountsChildAccountScreen },
  SettingsAccountValidation: nothing,
  UserData: nothing,
  AddChildAccount: { screen: AddChildAccountScreen },
  AddChildAccountAddress: { screen: AddChildAccountAddressScreen },
  AddChildAccountTerms: { screen: AddChildAccountTermsScreen },
});

const app = startSessionTests();

const open = async (account?: Parameters<typeof app.signIn>[0]) => {
  await app.signIn(account);
  await renderStack();
};
const tick = async (name: RegExp) => fireEvent.press(await screen.findByRole("checkbox", { name }));
const sentChildren = () => app.requestsTo("/Users").filter(({ method }) => method === "POST");

const fillIn = async (pesel = makePesel(new Date("2024-05-06"), 1122)) => {
  await press("Dodaj konto dziecka");
  await fill("Imię", "Maja ");
  await fill("Nazwisko", "Kowalska");
  await fill("PESEL", pesel);
  await press("Dalej");
  await tick(/^Adres taki sam/);
  await press("Dalej");
};

test("a child is added with the parent's address once all is confirmed, even if the family can't be read then", async () => {
  const [{ profile, children }] = app.backend.data.accounts;
  await open();
  await fillIn();
  await tick(/^Zaznacz wszystkie/);
  await tick(/^Potwierdzam/);
  expect(screen.getByRole("checkbox", { name: /^Zaznacz wszystkie/ })).not.toBeChecked();
  await press("Dodaj konto");
  await tick(/^Potwierdzam/);
  expect(screen.getByRole("checkbox", { name: /^Zaznacz wszystkie/ })).toBeChecked();
  expect(sentChildren()).toEqual([]);

  app.backend.faults.add({ method: "GET", path: "/Users", status: 500, times: 1 });
  // The first look finds out who is there already.
  app.backend.faults.add({ method: "GET", path: "/Users", delayMs: 1, times: 1 });
  await press("Dodaj konto");
  await waitFor(() => expect(shownRoute()).toBe("SettingsLinkedAccounts"));
  expect(children[2]).toMatchObject({ firstName: "Maja", email: profile.email, territory: profile.territory });
  expect(sentChildren()).toHaveLength(1);
  await press("Spróbuj ponownie");
  await screen.findByText("Maja Kowalska");
});

test("whoever looks at another child while one is added isn't fetched back", async () => {
  await open();
  await fillIn();
  await tick(/^Zaznacz wszystkie/);
  const letGo = app.holdAnswers("/Users");
  await press("Dodaj konto");
  await act(async () => navigationRef.navigate("SettingsLinkedAccounts"));
  await press("Jan Kowalski");
  await act(letGo);
  await waitFor(() => expect(app.stores.accountStore.subAccounts).toHaveLength(3));
  expect(shownRoute()).toBe("SettingsLinkedAccountsChildAccount");
});

test.each([
  ["the last step", () => {}],
  ["the one before", goBack],
])("a form whose child is added is gone, and nothing else, though a message leads away from %s", async (_, leave) => {
  await open();
  await fillIn();
  await tick(/^Zaznacz wszystkie/);
  const letGo = app.holdAnswers("/Users");
  await press("Dodaj konto");
  await act(async () => leave());
  await act(async () => openBesides("SettingsAccountValidation"));
  await act(letGo);
  await waitFor(() => expect(app.stores.accountStore.subAccounts).toHaveLength(3));
  const routes = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(routes).toEqual(["SettingsLinkedAccounts", "SettingsAccountValidation"]);
});

test("a refused child keeps the ticks, and the next one starts with an empty form", async () => {
  await open();
  await fillIn(app.backend.data.accounts[0].children[0].pesel);
  await tick(/^Zaznacz wszystkie/);
  await press("Dodaj konto");
  await waitFor(() => expect(app.shownAlert()).toMatch("Numer PESEL lub numer dokumentu są zajęte"));
  expect(screen.getByRole("checkbox", { name: /^Zaznacz wszystkie/ })).toBeChecked();
  await act(async () => navigationRef.navigate("SettingsLinkedAccounts"));
  await press("Dodaj konto dziecka");
  expect(await screen.findByLabelText("Imię")).toHaveDisplayValue("");
});

test("a child's data open as the child's, be it one without a surname", async () => {
  Object.assign(app.backend.data.accounts[0].children[1], { lastName: undefined });
  await open();
  await press("Jan");
  screen.getByRole("link", { name: "Usuń konto: Jan" });
  await press(/^Dane /);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: "UserData",
    params: { childId: 10403 },
  });
});

test("a child's account is deleted only when the backend has done it", async () => {
  await open(demoAccounts.withoutAddress);
  await press("Leon Zieliński");
  await screen.findByText(/^Podstawowe/);
  const remove = async () => {
    await fireEvent.press(screen.getByRole("link", { name: /^Usuń konto/ }));
    expect(app.shownAlert()).toBe("Na pewno chcesz usunąć konto: Leon Zieliński?");
    await act(async () => app.pressAlertButton(1));
  };
  app.backend.faults.add({ method: "DELETE", path: "/Users", status: 500, times: 1 });
  await remove();
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect(shownRoute()).toBe("SettingsLinkedAccountsChildAccount");
  await remove();
  await waitFor(() => expect(shownRoute()).toBe("SettingsLinkedAccounts"));
  expect(screen.queryByText("Leon Zieliński")).toBeNull();
  expect(screen.getByText("Hanna Zielińska")).toBeOnTheScreen();
});
