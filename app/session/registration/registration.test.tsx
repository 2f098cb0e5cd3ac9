import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { fill, press, shownRoute } from "app/core/navigation/testing";
import { AppNavigator } from "app/navigation/AppNavigator";
import { InsideNavigator } from "app/navigation/InsideNavigator";
import { startSessionTests, visitNode } from "app/session/testing";
import { makePesel } from "backend/data/identityNumbers";
import { patientsOnFile } from "backend/data/patientFiles";

const app = startSessionTests();
const pesel = makePesel(new Date("1990-05-06"), 1234);

const tick = (name: string) => fireEvent.press(screen.getByRole("checkbox", { name }));

test("a registration goes on with nothing that another account has, and sends the consents as they were given", async () => {
  const { email, pesel: taken = "", phone = "" } = app.backend.data.accounts[0].profile;
  const isRefused = async (step: string, words: RegExp) => {
    await press("Dalej");
    await waitFor(() => expect(app.shownAlert()).toMatch(words));
    await act(async () => app.stores.modalStore.setVisibleModal(false));
    expect(shownRoute()).toBe(step);
  };
  await render(<AppNavigator InsideNavigator={InsideNavigator} onStateChange={() => {}} />);
  await act(async () => navigate("RegisterNavigator"));
  await fill("Imię", "Łucja");
  await fill("Nazwisko", "Żak");
  await fill("Numer telefonu", phone);
  await fill("PESEL", pesel);
  await isRefused("RegisterName", /telefon/);
  await fill("Numer telefonu", "700800900");
  await fill("PESEL", taken);
  await isRefused("RegisterName", /PESEL/i);
  await fill("PESEL", pesel);
  await press("Dalej");
  await fill("Adres email", email);
  await isRefused("RegisterEnterEmail", /e-mail/);
  await fill("Adres email", "lucja@example.com");
  await press("Dalej");
  await fill("Nowe hasło", "Spokojnie.2027");
  await fill("Powtórz nowe hasło", "Spokojnie.2027");
  await press("Ustaw hasło");
  await waitFor(() => expect(shownRoute()).toBe("RegisterTerms"));
  await tick("Zaznacz wszystkie zgody");
  await tick("SMS");
  await press("Zaakceptuj");
  await waitFor(() => expect(shownRoute()).toBe("RegisterVerifyEmail"));
  const [{ body }] = app.requestsTo("/Accounts");
  const { consentTypes, ...person } = body as { consentTypes: { agree: boolean }[] };
  expect(person).toMatchObject({ firstName: "Łucja", phone: "700800900", email: "lucja@example.com" });
  expect(consentTypes.map(({ agree }) => agree)).toEqual([true, true, true, false, true]);
});

const steps = {
  RegisterName: {
    fields: { Imię: "Łucja", Nazwisko: "Żak", "Numer telefonu": "700800900", PESEL: pesel },
    button: "Dalej",
    path: "/Accounts/Pesel",
  },
  RegisterEnterEmail: { fields: { "Adres email": "lucja@example.com" }, button: "Dalej", path: "/Accounts/Email" },
  RegisterSetPassword: {
    fields: { "Nowe hasło": "Spokojnie.2027", "Powtórz nowe hasło": "Spokojnie.2027" },
    button: "Ustaw hasło",
    path: "/Dictionary/ConsentTypes",
  },
};
type Step = keyof typeof steps;

const fillIn = async (step: Step) => {
  for (const [name, text] of Object.entries(steps[step].fields)) await fill(name, text);
};

const openStep = async (last?: Step) => {
  await render(<AppNavigator InsideNavigator={InsideNavigator} onStateChange={() => {}} />);
  await act(async () => navigate("RegisterNavigator"));
  for (const step of Object.keys(steps) as Step[]) {
    if (step === last) return;
    await fillIn(step);
    await press(steps[step].button);
  }
};

test.each(Object.keys(steps) as Step[])(
  "at %s, a late answer leads nobody on who corrects something or has gone back",
  async (step) => {
    const { fields, button, path } = steps[step];
    const [[name, text]] = Object.entries(fields);
    await openStep(step);
    for (const turnAway of [() => fill(name, text.slice(1)), () => act(async () => goBack())]) {
      await fillIn(step);
      const letGo = app.holdAnswers(path);
      await press(button);
      await turnAway();
      const shown = shownRoute();
      await act(letGo);
      expect(shownRoute()).toBe(shown);
    }
  },
);

test("whoever goes back while the account is made hears that it is there", async () => {
  await openStep();
  await waitFor(() => tick("Zaznacz wszystkie zgody"));
  const letGo = app.holdAnswers("/Accounts");
  await press("Zaakceptuj");
  await act(async () => goBack());
  await act(letGo);
  expect([shownRoute(), app.shownAlert()]).toEqual([
    "RegisterSetPassword",
    expect.stringContaining("lucja@example.com"),
  ]);
});

/** Up to the answer, which a fault spoils. Gives the way back from the login node. */
const registerAtNode = async (fault: { cut?: boolean; afterwards?: boolean; status?: number }) => {
  const [{ firstName, lastName, pesel: known }] = patientsOnFile;
  const contact = { email: "marek@example.com", phone: "700800900", password: "Spokojnie.2027" };
  await openStep("RegisterName");
  app.stores.authStore.setUser({ firstName, lastName, pesel: known, ...contact });
  app.backend.faults.add({ path: "/wk/v1/sso/account-verification", ...fault, times: 1 });
  const samlRequestId = await visitNode(app.backend, "register", "confirm", known);
  const comeBack = () => act(async () => navigate("VerifyWKAccountCreation", { samlRequestId }));
  await comeBack();
  await screen.findByText(/Nie wiemy, czy konto już powstało/);
  return comeBack;
};

test("after an outage, a registration at the login node is sent again as it was typed", async () => {
  await registerAtNode({ status: 503 });
  await press("Spróbuj ponownie");
  await screen.findByText(/Wysłaliśmy link/);
});

test("once an answer to a registration at the login node got lost, no refusal blames the PESEL", async () => {
  const comeBack = await registerAtNode({ cut: true, afterwards: true });
  await act(async () => goBack());
  await comeBack();
  await screen.findByText(/Nie wiemy, czy konto już powstało/);
  expect(app.requestsTo("/wk/v1/sso/account-verification")).toMatchObject([{}, { status: 403 }]);
});
