import type { Page } from "@playwright/test";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";

const press = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true }).first().click();

test("a child's visit is booked from a referral, which is then used", async ({ phone }) => {
  await enterHome(phone);
  await phone.getByRole("tab", { name: "Skierowania" }).click();
  await expect(phone.getByText("Konsultacja endokrynologa")).toBeVisible();
  await expectNoBarriers(phone);
  await press(phone, "Umów wizytę: Konsultacja alergologa");
  await press(phone, /^Pokaż \d+\+? wizyt/);
  await press(phone, /^Umów: /);
  await expect(phone.getByText("Pacjent: Zofia Kowalska")).toBeVisible();
  await press(phone, "Umów");
  await press(phone, "Powrót do ekranu głównego");
  await phone.getByRole("tab", { name: "Skierowania" }).click();
  await expect(phone.getByText("Nie masz żadnych skierowań do umówienia")).toBeVisible();
  await press(phone, "Do umówienia");
  await phone.getByText("Wykorzystane").click();
  await expect(phone.getByText("Konsultacja alergologa", { exact: true }).locator("visible=true")).toBeVisible();
});
