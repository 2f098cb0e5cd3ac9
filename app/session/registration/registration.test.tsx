import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { navigate } from "app/core/navigation/navigationService";
import { press, shownRoute } from "app/core/navigation/testing";
import { AppNavigator } from "app/navigation/AppNavigator";
import { InsideNavigator } from "app/navigation/InsideNavigator";
import { startSessionTests } from "app/session/testing";
import { makePesel } from "backend/data/identityNumbers";

const app = startSessionTests();

const fill = async (name: string, text: string) => fireEvent.changeText(await screen.findByLabelText(name), text);
const tick = (name: string) => fireEvent.press(screen.getByRole("checkbox", { name }));

test("a registration goes on with nothing that another account has, and sends the consents as they were given", async () => {
  const { email, pesel, phone = "" } = app.backend.data.accounts[0].profile;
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
  await fill("PESEL", makePesel(new Date("1990-05-06"), 1234));
  await isRefused("RegisterName", /telefon/);
  await fill("Numer telefonu", "700800900");
  await fill("PESEL", pesel);
  await isRefused("RegisterName", /PESEL/i);
  await fill("PESEL", makePesel(new Date("1990-05-06"), 1234));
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
