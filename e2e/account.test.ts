import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { makePesel } from "../backend/data/identityNumbers.ts";
import { enterHome, findHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { openSlot } from "./openSlot";
import { press } from "./press";
import { signIn } from "./signIn";

test("a person is given the right to see the medical records, and loses it again", async ({ phone }) => {
  await enterHome(phone);
  await press(phone, "Menu");
  await press(phone, "Ustawienia konta");
  await press(phone, /^Osoby upoważnione/);
  await press(phone, "Dodaj następną osobę");
  await phone.getByRole("textbox", { name: "Imię" }).fill("Olena");
  await phone.getByRole("textbox", { name: "Nazwisko" }).fill("Kovalenko");
  await phone.getByRole("textbox", { name: "Numer telefonu" }).fill("600700800");
  await phone.getByRole("checkbox", { name: "Osoba nie posiada numeru PESEL" }).click();
  await press(phone, /Paszport$/);
  await phone.getByRole("radio", { name: "Dowód osobisty" }).click();
  await phone.getByRole("textbox", { name: "Numer dokumentu" }).fill("ABC123456");
  await expectNoBarriers(phone);
  await press(phone, "Zaakceptuj");
  await expect(phone.getByRole("heading", { name: "Osoby upoważnione 2/3" })).toBeVisible();
  await expect(phone.getByText("Dowód osobisty: ABC123456")).toBeVisible();
  await expectNoBarriers(phone);

  await press(phone, "Zarządzaj: Olena Kovalenko");
  await press(phone, /^Usuń: /);
  await phone.getByRole("dialog").getByRole("button", { name: "Usuń" }).click();
  await expect(phone.getByRole("heading", { name: "Osoby upoważnione 1/3" })).toBeVisible();
  await expect(phone.getByText("ABC123456")).toHaveCount(0);
});

test("a changed password opens the app, and the old one doesn't any more", async ({ phone }) => {
  const { email, password } = demoAccounts.basic;
  const next = "Pogodnie.2028";
  await enterHome(phone, { email, password });
  await press(phone, "Menu");
  await press(phone, "Ustawienia konta");
  await press(phone, /^Logowanie/);
  await press(phone, "Zmiana hasła");
  await phone.getByRole("textbox", { name: "Aktualne hasło" }).fill(password);
  await phone.getByRole("textbox", { name: "Nowe hasło", exact: true }).fill(next);
  await phone.getByRole("textbox", { name: "Powtórz nowe hasło" }).fill(next);
  await press(phone, "Ustaw hasło");
  await expect(phone.getByText("Ustawiono hasło")).toBeVisible();
  await expect(phone.getByText("Ustawiono hasło")).toBeHidden();

  await press(phone, "Wróć");
  await press(phone, "Wróć");
  await press(phone, "Wyloguj się");
  await signIn(phone, { email, password });
  await expect(phone.getByText("Nieprawidłowy email lub hasło")).toBeVisible();
  await press(phone, "OK");
  await signIn(phone, { email, password: next });
  await expect(findHome(phone)).toBeVisible();
});

test("a child joins the family and has a first visit booked", async ({ phone }) => {
  await enterHome(phone);
  await press(phone, "Menu");
  await press(phone, "Ustawienia konta");
  await press(phone, /^Powiązane konta/);
  await press(phone, "Dodaj konto dziecka");
  await phone.getByRole("textbox", { name: "Imię" }).fill("Maja");
  await phone.getByRole("textbox", { name: "Nazwisko" }).fill("Kowalska");
  await phone.getByRole("textbox", { name: "PESEL" }).fill(makePesel(new Date(Date.now() - 1e11), 1122));
  await expectNoBarriers(phone);
  await press(phone, "Dalej");
  await phone.getByRole("checkbox", { name: "Adres taki sam jak rodzica/opiekuna" }).click();
  await press(phone, "Dalej");
  await phone.getByRole("checkbox", { name: "Zaznacz wszystkie zgody" }).click();
  await expectNoBarriers(phone);
  await press(phone, "Dodaj konto");
  await expect(phone.getByRole("button", { name: "Maja Kowalska" })).toBeVisible();

  for (const _ of ["settings", "menu", "home"]) await press(phone, "Wróć");
  await openSlot(phone, { patient: "Maja Kowalska", payer: "Abonament Rodzinny Komfort" });
  await expect(phone.getByText("Pacjent: Maja Kowalska")).toBeVisible();
  await press(phone, "Umów");
  await expect(phone.getByText("Wizyta została umówiona!")).toBeVisible();
});
