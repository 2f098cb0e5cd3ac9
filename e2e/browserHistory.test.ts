import type { Page } from "@playwright/test";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome, findHome } from "./enterHome";
import { expectScreen } from "./expectScreen";
import { expect, test } from "./journey";
import { openSlot } from "./openSlot";
import { press } from "./press";
import { passFirstRun, signIn } from "./signIn";

/** Where the tab was before the portal. */
const expectOutside = (page: Page) => expect(page).toHaveURL("about:blank");
const openFromMenu = (page: Page, name: string) =>
  page.getByRole("navigation").getByRole("button", { name, exact: true }).click();
const findForm = (page: Page) => page.getByRole("textbox", { name: "Adres e-mail" });

for (const [browser, script] of [
  ["a browser", ""],
  ["an older browser, which doesn't tell its place in the history", "delete window.navigation"],
]) {
  test(`in ${browser}, back closes what is open, and then leads to one page after the other`, async ({ web }) => {
    const dialog = web.getByRole("dialog");
    await web.addInitScript(script);
    await web.reload();
    await passFirstRun(web);
    await signIn(web, { ...demoAccounts.full, password: "Pomylone.1" });
    await expect(dialog).toContainText("Nieprawidłowy email lub hasło");
    await web.goBack();
    await expect(dialog).toHaveCount(0);
    await expect(findForm(web)).toHaveValue(demoAccounts.full.email);
    await web.reload();
    await signIn(web);
    await press(web, "Rozpocznij");

    await press(web, /^Wybierz konto/);
    await expect(dialog).toBeVisible();
    await web.goBack();
    await expect(dialog).toHaveCount(0);
    await expect(findHome(web)).toBeVisible();

    await openFromMenu(web, "Wyniki badań");
    await openFromMenu(web, "Moje dane");
    await press(web, "Edycja");
    await web.getByRole("textbox").first().fill("00-001");
    for (const isAsked of [true, false, true]) {
      await web.goBack();
      await expect(dialog).toHaveCount(isAsked ? 1 : 0);
      await expectScreen(web, "Moje dane");
    }
    await dialog.getByRole("button").last().click();
    await expectScreen(web, "Wyniki badań");
    await web.goBack();
    await expect(findHome(web)).toBeVisible();
    await web.goBack();
    await expectOutside(web);
  });
}

test("two quick presses close a dialog and lead one page back, and not out of the portal", async ({ web }) => {
  await enterHome(web);
  for (const section of ["Wyniki badań", "Recepty"]) {
    await openFromMenu(web, section);
    await expectScreen(web, section);
    await press(web, /^Wybierz konto/);
    await expect(web.getByRole("dialog")).toBeVisible();
    await web.evaluate(() => {
      window.history.back();
      window.history.back();
    });
    await expect(web.getByRole("dialog")).toHaveCount(0);
    await expect(findHome(web)).toBeVisible();
  }
  await web.goBack();
  await expectOutside(web);
});

test("a dialog that only its own buttons close stays, and so does the page under it", async ({ web }) => {
  await enterHome(web, demoAccounts.basic);
  await press(web, "Umów wizytę");
  await web.getByRole("radio", { name: "Konsultacja dermatologa" }).first().click();
  await web.getByRole("radio", { name: "Płacę sam" }).click();
  await press(web, "Wybierz dni");
  const calendar = web.getByRole("dialog");
  await web.goBack();
  await expect(calendar).toBeVisible();
  await press(web, "Anuluj");
  await expect(calendar).toHaveCount(0);
  await expectScreen(web, "Szukaj wizyty");
  await web.goBack();
  await expect(findHome(web)).toBeVisible();
});

test("back and forward pass by what is gone, also after a reload", async ({ web, servers }) => {
  await enterHome(web);
  await openSlot(web, { patient: "Anna Kowalska", payer: "Płacę sam" });
  await press(web, "Umów");
  await expectScreen(web, "Opłać wizytę");
  await web.reload();
  await expectScreen(web, "Opłać wizytę");
  // The slots lived on what had been chosen.
  await web.goBack();
  await expectScreen(web, "Szukaj wizyty");
  await web.getByRole("dialog").getByText("Anna Kowalska").click();
  await expect(web.getByRole("dialog")).toHaveCount(0);
  await expect(web).toHaveTitle(/^Szukaj wizyty/);
  await web.goForward();
  await expectScreen(web, "Opłać wizytę");
  await web.goto(`${servers.web}/TestResults`);
  await expectScreen(web, "Wyniki badań");
  await web.goBack();
  await expectScreen(web, "Opłać wizytę");
});

test("a mailed link to the search opens it once, for whom the account is, and back leads home", async ({
  web,
  servers,
}) => {
  const link = `${servers.web}/FiltersSearch?utm_source=mail&serviceId=509`;
  const expectSearch = async () => {
    await expect(web.getByRole("radio", { name: /^Konsultacja dermatologa/ })).toBeChecked();
    await web.goBack();
    await expect(findHome(web)).toBeVisible();
  };
  await web.goto(link);
  await passFirstRun(web);
  await signIn(web);
  await press(web, "Rozpocznij");
  await expectSearch();
  await web.goto(link);
  await expectSearch();
});

test("whoever has booked a visit goes back to the free ones, and the browser's forward button leaves them there", async ({
  web,
}) => {
  await enterHome(web);
  await openSlot(web, { patient: "Zofia Kowalska", payer: "Abonament Rodzinny Komfort" });
  await press(web, "Umów");
  await expect(web.getByText("Wizyta została umówiona!")).toBeVisible();
  await web.goBack();
  await expectScreen(web, "Dostępne wizyty");
  await web.goForward();
  await web.goBack();
  await expectScreen(web, "Szukaj wizyty");
});

test("a cancelled visit doesn't come back with the browser's forward button", async ({ web, servers }) => {
  await enterHome(web, demoAccounts.basic);
  await press(web, /^Konsultacja internisty/);
  await expectScreen(web, "Nadchodząca wizyta");
  await web.goBack();
  await press(web, /^Anuluj wizytę: /);
  await web.getByRole("dialog").getByRole("button", { name: "Anuluj wizytę" }).click();
  await expect(web.getByText("Nie masz nadchodzących wizyt")).toBeVisible();
  await expect(web.getByRole("dialog")).toHaveCount(0);
  await web.goForward();
  await expect(web).toHaveURL(`${servers.web}/`);
  await expect(findHome(web)).toBeVisible();
});

test("after a sign-out, the browser's buttons and its storage lead nobody to the last patient's pages", async ({
  web,
  servers,
}) => {
  await enterHome(web, demoAccounts.basic);
  await openFromMenu(web, "Pomoc");
  await web.goto(`${servers.web}/SettingsHome`);
  await openFromMenu(web, "Wyloguj się");
  await expect(findForm(web)).toBeVisible();
  expect(await web.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/nowak/i);
  await signIn(web);
  await press(web, "Rozpocznij");
  await expect(findHome(web)).toBeVisible();
  await web.goBack();
  await expectOutside(web);
});

test("a sign-out in a copy of the tab doesn't lead the first one out of the portal", async ({ web }) => {
  await enterHome(web);
  const popup = web.waitForEvent("popup");
  await web.evaluate(() => window.open(window.location.href));
  const copy = await popup;
  await openFromMenu(copy, "Wyloguj się");
  await expect(findForm(copy)).toBeVisible();
  await signIn(web);
  await expect(findHome(web)).toBeVisible();
});

test("whoever comes back from another page finds the one that they left, whatever a copy of the tab has shown", async ({
  web,
  servers,
}) => {
  await enterHome(web);
  const popup = web.waitForEvent("popup");
  await web.evaluate(() => window.open(window.location.href));
  const copy = await popup;
  await openFromMenu(web, "Recepty");
  await expectScreen(web, "Recepty");
  await copy.goto(`${servers.web}/Prescription`);
  await expectScreen(copy, "Recepty");
  // A browser under test keeps no page for the way back.
  await web.evaluate(async () => {
    for (const type of ["pagehide", "pageshow"]) {
      window.dispatchEvent(new PageTransitionEvent(type, { persisted: true }));
    }
    await new Promise((resolve) => setTimeout(resolve, 500));
  });
  await expectScreen(web, "Recepty");
});

test("what was under way when the page was left goes on after the way back", async ({ web }) => {
  // Safari and Firefox lose messages in a page that they keep for the way back. A browser under test keeps none.
  await web.addInitScript(() => {
    const { postMessage } = MessagePort.prototype;
    MessagePort.prototype.postMessage = function (message: unknown) {
      const { dataset } = document.documentElement;
      if (dataset.page === "left") dataset.message = "lost";
      else postMessage.call(this, message);
    };
  });
  await web.reload();
  await enterHome(web);
  const setPage = (state: string) =>
    web.evaluate((page) => {
      document.documentElement.dataset.page = page;
    }, state);
  await setPage("left");
  await openFromMenu(web, "Wyniki badań");
  await web.locator("[data-message=lost]").waitFor();
  await setPage("back");
  await web.evaluate(() => window.dispatchEvent(new PageTransitionEvent("pageshow", { persisted: true })));
  await expectScreen(web, "Wyniki badań");
});

test("a child's data and the parent's own are pages of their own, also after going back or a reload", async ({
  web,
}) => {
  await enterHome(web);
  await openFromMenu(web, "Ustawienia konta");
  await web.getByText(/^Powiązane konta/).click();
  await press(web, /^Zofia Kowalska/);
  await press(web, /^Dane /);
  await expectScreen(web, "Dane dziecka");
  await openFromMenu(web, "Moje dane");
  await expectScreen(web, "Moje dane");
  await web.goBack();
  await expectScreen(web, "Dane dziecka");
  await web.goForward();
  await expectScreen(web, "Moje dane");
  await web.goBack();
  await web.reload();
  await expectScreen(web, "Dane dziecka");
  await expect(web.getByText("Zofia", { exact: true }).locator("visible=true").first()).toBeVisible();
});
