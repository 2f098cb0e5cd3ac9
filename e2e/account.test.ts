import type { Page } from "@playwright/test";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";

const press = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true }).first().click();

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
  await press(phone, "Paszport");
  await phone.getByRole("radio", { name: "Dowód osobisty" }).click();
  await phone.getByRole("textbox", { name: "Numer dokumentu" }).fill("ABC123456");
  await expectNoBarriers(phone);
  await press(phone, "Zaakceptuj");
  await expect(phone.getByRole("heading", { name: "Osoby upoważnione 2/3" })).toBeVisible();
  await expect(phone.getByText("Dowód osobisty: ABC123456")).toBeVisible();
  await expectNoBarriers(phone);

  await press(phone, "Zarządzaj: Olena Kovalenko");
  await press(phone, "Usuń");
  await phone.getByRole("dialog").getByRole("button", { name: "Usuń" }).click();
  await expect(phone.getByRole("heading", { name: "Osoby upoważnione 1/3" })).toBeVisible();
  await expect(phone.getByText("ABC123456")).toHaveCount(0);
});
