import type { Page } from "@playwright/test";
import { companies } from "../backend/data/companies.ts";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { press } from "./press";

/** From the list of referrals to the one that the paper holds. */
const typeReferral = async (page: Page, nip: string) => {
  await press(page, "Dodaj nowe skierowanie");
  const number = page.getByRole("textbox", { name: "Wpisz NIP" });
  await number.fill("1234567890");
  await expect(page.getByRole("dialog")).toContainText("Ten numer NIP jest nieprawidłowy");
  await press(page, "OK");
  await expectNoBarriers(page);
  await number.fill(nip);
  await page.getByRole("textbox", { name: "Wpisz stanowisko" }).fill("Operator wózka widłowego");
  await press(page, "Dalej");
  await page.getByRole("radio", { name: "Nie", exact: true }).click();
  await page.getByRole("radio", { name: "okresowe" }).click();
  await press(page, /^5\. Podaj datę wystawienia/);
  await press(page, /Dzisiaj$/);
  await press(page, "Wybierz");
  await expectNoBarriers(page);
  await press(page, "Dalej");
  await page.getByRole("textbox", { name: /^6\. Podaj liczbę/ }).fill("2");
  await press(page, "Czynniki fizyczne");
  await page.getByRole("checkbox", { name: "Hałas powyżej 80 dB" }).click();
  await press(page, "Dalej");
  await expect(page.getByRole("dialog")).toContainText("Liczba zaznaczonych czynników nie zgadza się");
  await press(page, "OK");
  await page.getByRole("textbox", { name: "Wyszukaj" }).fill("zmianowa");
  await page.getByRole("checkbox", { name: "Praca zmianowa i nocna" }).click();
  await expectNoBarriers(page);
  await press(page, "Dalej");
};

/** From the facilities to the summary. */
const chooseBoth = async (page: Page) => {
  await page.getByRole("dialog").getByRole("radio", { name: "ZEL Toruń" }).click();
  await press(page, /^Wybierz: /);
  await expect(page.getByRole("heading", { name: /^Dostępne terminy badań laboratoryjnych/ })).toBeFocused();
  await press(page, /^Umów: /);
  await expect(page.getByText("Harmonogram wizyty")).toBeVisible();
};

test("an employer's referral is typed in from paper, and becomes two appointments", async ({ phone }) => {
  const [, employer] = companies;
  await enterHome(phone);
  await press(phone, "Menu");
  await press(phone, "Medycyna Pracy");
  await typeReferral(phone, employer.nip);
  await chooseBoth(phone);
  await expectNoBarriers(phone);
  const [price] = (await phone.getByText(/^Cena pakietu: /).innerText()).match(/\d+/) ?? [];
  await press(phone, "Umów");
  await expect(phone.getByText(`Do zapłaty: ${price}.00 zł`)).toBeVisible();
  await press(phone, "Zapłać w oddziale");
  await press(phone, "Powrót do ekranu głównego");
  await press(phone, "Menu");
  await press(phone, "Moje wizyty");
  await phone.getByText("Nadchodzące").click();
  for (const visit of ["Badania laboratoryjne", "Badanie medycyny pracy"]) {
    await expect(phone.getByText(visit, { exact: true }).locator("visible=true")).toHaveCount(1);
  }
});

test("when the doctor's visit is refused, the laboratory's appointment goes too", async ({ web, control, servers }) => {
  const visits = async () => (await (await fetch(`${servers.backend}/control/mail`)).json()) as { kind: string }[];
  await enterHome(web);
  await press(web, "Medycyna Pracy");
  await press(web, /^Zaplanuj badanie/);
  await chooseBoth(web);
  const message = "Ktoś właśnie zajął ten termin";
  await control("faults", { path: "/OccupationalMedicine/Bookings", body: { error: true, message }, times: 1 });
  await press(web, "Umów");
  await expect(web.getByRole("dialog")).toContainText(message);
  await expect.poll(async () => (await visits()).map(({ kind }) => kind)).toEqual(["visitBooked", "visitCancelled"]);
  await press(web, "OK");
  await expectNoBarriers(web);
  await press(web, "Umów");
  await expect(web.getByText("Opłać wizytę")).toBeVisible();
});
