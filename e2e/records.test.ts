import type { Page } from "@playwright/test";
import { demoSampleNumbers } from "../backend/data/demoAccounts.ts";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { signIn } from "./signIn";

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

test("the newest result is three taps from home, and its file is saved", async ({ phone }) => {
  await enterHome(phone);
  await phone.getByRole("tab", { name: "Wyniki" }).click();
  const newest = phone.getByRole("button", { name: /Dostępne wyniki/ }).first();
  await expect(newest).toBeVisible();
  await expectNoBarriers(phone);
  await newest.click();
  const file = phone.getByRole("link", { name: /\.pdf$/ });
  await expect(file).toBeVisible();
  await expectNoBarriers(phone);
  await file.click();
  await expect(phone.getByTestId("pdf")).toBeVisible();
  const saved = phone.waitForEvent("download");
  await press(phone, "Zapisz plik");
  expect((await saved).suggestedFilename()).toMatch(/^Morfologia krwi .*\.pdf$/);
});

test("results are checked without an account, and stand there after the sign-in", async ({ web, servers }) => {
  await web.goto(`${servers.web}/CheckTestResults`);
  await web.getByRole("textbox", { name: "Pesel" }).fill("88041234824");
  await web.getByRole("textbox", { name: "Numer badania" }).fill(demoSampleNumbers.ready);
  await expectNoBarriers(web);
  await press(web, "Pobierz wyniki");
  await expect(web.getByText("Wyniki są gotowe. Zobaczysz je po zalogowaniu.")).toBeVisible();
  await press(web, "OK");
  await signIn(web);
  await press(web, "Rozpocznij");
  await expect(web.getByRole("heading", { name: "Wyniki badań" })).toBeVisible();
  await expect(web.getByText("Cytologia").first()).toBeAttached();
});
