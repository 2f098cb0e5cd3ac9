import { createDemoAccounts } from "../backend/data/accounts.ts";
import { demoSampleNumbers } from "../backend/data/demoAccounts.ts";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { press } from "./press";
import { signIn } from "./signIn";

test("a child's visit is booked from a referral, which is then used", async ({ phone }) => {
  await enterHome(phone);
  await phone.getByRole("tab", { name: "Skierowania" }).click();
  await expect(phone.getByRole("heading", { name: "Konsultacja endokrynologa, Anna" })).toBeVisible();
  await expectNoBarriers(phone);
  await press(phone, "Umów wizytę: Konsultacja alergologa, Zofia");
  await press(phone, /^Pokaż \d+\+? wizyt/);
  await press(phone, /^Umów: /);
  await expect(phone.getByText("Pacjent: Zofia Kowalska")).toBeVisible();
  await press(phone, "Umów");
  await expect(phone.getByRole("button", { name: "Powrót do ekranu głównego" })).toBeVisible();
  for (const title of ["Dostępne wizyty", "Szukaj wizyty", "Skierowania"]) {
    await phone.keyboard.press("Escape");
    await expect(phone.getByRole("heading", { name: title, exact: true })).toBeVisible();
  }
  await expect(phone.getByRole("button", { name: "Umów wizytę: Konsultacja alergologa, Zofia" })).toHaveCount(0);
  await press(phone, "Wybierz filtr skierowań: Do umówienia");
  await phone.getByText("Wykorzystane").click();
  await expect(phone.getByRole("heading", { name: "Konsultacja alergologa, Zofia" })).toBeVisible();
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

test.describe("on an iPhone, which shows the first page alone in a page of others", () => {
  test.use({ userAgent: "Mozilla/5.0 (iPhone; CPU iPhone OS 18_6 like Mac OS X) AppleWebKit/605.1.15 Safari/604.1" });

  test("a result opens in a tab of its own", async ({ web }) => {
    await enterHome(web);
    await press(web, "Wyniki badań");
    await press(web, /Dostępne wyniki/);
    await web.getByRole("link", { name: /\.pdf$/ }).click();
    const tab = web.waitForEvent("popup");
    await press(web, "Otwórz dokument");
    expect((await tab).url()).toMatch(/^blob:/);
  });
});

test("results are checked without an account, and stand there after the sign-in", async ({ web, servers }) => {
  const [{ profile }] = createDemoAccounts();
  await web.goto(`${servers.web}/CheckTestResults`);
  await web.getByRole("textbox", { name: "PESEL" }).fill(profile.pesel);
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

test("a child's drugs are ordered again, and the doctor sends the code", async ({ phone, control }) => {
  await enterHome(phone);
  await phone.getByRole("tab", { name: "Recepty" }).click();
  await press(phone, "Wybierz konto: Wszyscy");
  await phone.getByRole("radio", { name: "Zofia Kowalska" }).click();
  await expect(phone.getByText("Kod Twojej e-recepty").first()).toBeVisible();
  await expectNoBarriers(phone);
  await press(phone, /^Ponów receptę: /);
  await expect(phone.getByRole("heading", { name: "Zamawianie recepty" })).toBeVisible();
  const fewer = phone.getByRole("button", { name: /^Mniej opakowań/ }).first();
  while (await fewer.isEnabled()) await fewer.press("Enter");
  // Tab goes on from the step that leads no further.
  await expect(fewer).toBeFocused();
  await press(phone, /^Więcej opakowań/);
  for (const box of await phone.getByRole("checkbox").all()) await box.click();
  await expectNoBarriers(phone);
  // A double tap doesn't close what it has opened.
  await phone.getByRole("button", { name: "Dalej" }).dblclick();
  await press(phone, "Rozumiem i zamawiam");
  await expect(phone.getByText("Zamówiono 2/3 leków z recepty")).toBeVisible();
  await press(phone, "Moje zamówienia");
  await expect(phone.getByText("Zamówiona recepta")).toBeVisible();
  await expectNoBarriers(phone);
  await control("wait", { minutes: 10 });
  await press(phone, "Moje recepty");
  await press(phone, "Moje zamówienia");
  await expect(phone.getByText("Gotowa", { exact: true }).first()).toBeVisible();
});

test("a message leads to the report on a photo of the skin, which is saved", async ({ phone, control }) => {
  await enterHome(phone);
  await control("push", {
    data: { type: "KELVORO", title: "Wynik analizy", description: "Zobacz, co z niej wynika." },
  });
  await phone.getByText("Zobacz, co z niej wynika.").click();
  await phone
    .getByRole("button", { name: /Analiza zmiany skórnej/ })
    .first()
    .click();
  await expect(phone.getByRole("link", { name: "Zdjęcie zmiany.png" })).toBeVisible();
  await expectNoBarriers(phone);
  await phone.getByRole("link", { name: "Wynik analizy zdjęcia skóry.pdf" }).press("Enter");
  await expect(phone.getByTestId("pdf")).toBeVisible();
  const saved = phone.waitForEvent("download");
  await press(phone, "Zapisz plik");
  expect((await saved).suggestedFilename()).toBe("Wynik analizy zdjęcia skóry.pdf");
});

test("a document is added, shared with the doctor, and deleted", async ({ phone }) => {
  const choose = async (button: string, name: string) => {
    const chooser = phone.waitForEvent("filechooser");
    await press(phone, button);
    await (await chooser).setFiles({ name, mimeType: "application/pdf", buffer: Buffer.from("%PDF-1.7") });
  };
  await enterHome(phone);
  await press(phone, /^Dodaj dokument: /);
  await choose("Dodaj dokumenty", "Wypis.pdf");
  await phone.getByRole("radio", { name: "Anna Kowalska" }).click();
  await choose("Dodaj kolejne dokumenty", "Pomyłka.pdf");
  await press(phone, "Usuń: Pomyłka.pdf");
  await expect(phone.getByRole("heading", { name: "Podsumowanie" })).toBeFocused();
  await choose("Zrób zdjęcie", "Zdjęcie żółtej książeczki.pdf");
  await expectNoBarriers(phone);
  await press(phone, "Prześlij dokumenty");
  const isShared = phone.getByRole("checkbox", { name: "Udostępnij lekarzowi: Wypis.pdf, Anna" });
  await isShared.click();
  await expect(isShared).toBeChecked();
  await expectNoBarriers(phone);
  await press(phone, "Usuń: Zdjęcie żółtej książeczki.pdf, Anna");
  await press(phone, "Tak");
  await expect(phone.getByText("Zdjęcie żółtej książeczki.pdf")).toHaveCount(0);
  await expect(isShared).toBeChecked();
});
