import type { Page } from "@playwright/test";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome, findHome } from "./enterHome";
import { expectScreen } from "./expectScreen";
import { expect, expectNoBarriers, test } from "./journey";
import { passFirstRun, signIn } from "./signIn";

const pressTab = (page: Page, name: string) => page.getByRole("tab", { name }).click();
const goBack = (page: Page) => page.keyboard.press("Escape");

test("a patient reaches the features from the tab bar and the menu, and comes back home", async ({ phone }) => {
  await enterHome(phone);
  await expectNoBarriers(phone);
  for (const [tab, title] of [
    ["Historia", "Moje wizyty"],
    ["Wyniki", "Wyniki badań"],
    ["Skierowania", "Skierowania"],
    ["Recepty", "Recepty"],
  ]) {
    await pressTab(phone, tab);
    await expectScreen(phone, title);
    await goBack(phone);
    await expect(findHome(phone)).toBeVisible();
  }
  await pressTab(phone, "Umów");
  await phone.getByRole("dialog").getByText("Anna Kowalska").click();
  await expect(phone.getByRole("dialog")).toHaveCount(0);
  await expectScreen(phone, "Szukaj wizyty");
  await goBack(phone);
  await phone.getByRole("button", { name: "Menu" }).click();
  await expectNoBarriers(phone);
  await phone.getByRole("button", { name: "Moje dokumenty" }).click();
  await expectScreen(phone, "Moje dokumenty");
  await goBack(phone);
  await phone.getByRole("button", { name: "Wyloguj się" }).click();
  await expect(phone.getByRole("textbox", { name: "Adres e-mail" })).toBeVisible();
  await expect(phone.getByText("Anna")).toHaveCount(0);
});

test("a guest and a basic account learn what a closed feature needs", async ({ phone }) => {
  await phone.getByRole("link", { name: "Wejdź jako gość" }).click();
  await pressTab(phone, "Recepty");
  await expect(
    phone.getByText("Po założeniu konta i potwierdzeniu tożsamości zobaczysz tutaj swoje e-recepty"),
  ).toBeVisible();
  await expectNoBarriers(phone);
  await phone.getByRole("button", { name: "Załóż konto" }).click();
  await expect(phone.getByRole("textbox", { name: "Imię" })).toBeVisible();

  await phone.reload();
  await enterHome(phone, demoAccounts.basic);
  await pressTab(phone, "Historia");
  await expectScreen(phone, "Moje wizyty");
  await goBack(phone);
  await pressTab(phone, "Skierowania");
  await phone.getByRole("button", { name: "Rozszerz konto" }).click();
  await expectScreen(phone, "Rozszerz konto");
});

test("a link that starts the app waits for the sign-in and the patient's data", async ({ phone, servers }) => {
  await enterHome(phone);
  await phone.getByRole("button", { name: "Menu" }).click();
  await phone.getByRole("button", { name: "Wyloguj się" }).click();
  await phone.goto(`${servers.phone}/FiltersSearchServices?utm_source=sms&name=okulista`);
  await signIn(phone);
  await expectScreen(phone, "Usługa");
  await goBack(phone);
  await expectScreen(phone, "Szukaj wizyty");
  await goBack(phone);
  await expect(findHome(phone)).toBeVisible();

  await phone.goto(`${servers.phone}/nowhere?utm_source=%ZZ&screen=%7B%7D`);
  await expect(findHome(phone)).toBeVisible();
});

test("a push message shows its banner, and leads on", async ({ phone, control }) => {
  await enterHome(phone);
  await control("push", { data: { type: "OCCUPATIONAL_MEDICINE", title: "Skierowanie" } });
  await control("push", { data: { type: "CONSENT", title: "Twoje zgody", description: "Zmienił się regulamin." } });
  await phone.getByText("Zmienił się regulamin.").click();
  await expectScreen(phone, "Regulaminy");
  await expect(phone.getByText("Skierowanie", { exact: true })).toHaveCount(0);

  await control("push", { data: { type: "DOCTORS_INSTRUCTIONS", title: "Zalecenia", description: "Od doktor Nowak" } });
  await phone.getByText("Od doktor Nowak").click();
  // As long as the banner fades, it keeps the back button to itself.
  await expect(phone.getByRole("dialog")).toHaveCount(0);
  await expect(phone.getByText("Nadchodzące", { exact: true })).toBeVisible();
  // A banner that is fading away would keep the back key to itself.
  await phone.getByRole("button", { name: "Wróć" }).click();
  await expectScreen(phone, "Regulaminy");
});

test("on the web every main screen has an address", async ({ web, servers }) => {
  const expectAddress = (path: string) => expect(web).toHaveURL(servers.web + path);
  await enterHome(web);
  await expectNoBarriers(web);
  await expectAddress("/");
  const menu = web.getByRole("navigation");
  await menu.getByRole("button", { name: "Moje dokumenty" }).click();
  await expectAddress("/MyDocumentsNavigator/MyDocuments");
  await menu.getByRole("button", { name: "Moje dane" }).click();
  await expectAddress("/UserData");

  await web.goBack();
  await expectScreen(web, "Moje dokumenty");
  await web.goForward();
  await expectScreen(web, "Moje dane");
  await web.reload();
  await expectScreen(web, "Moje dane");
  await web.goBack();
  await expectScreen(web, "Moje dokumenty");

  await menu.getByRole("button", { name: "Wyloguj się" }).click();
  await web.goto(`${servers.web}/MyDocumentsNavigator/MyDocuments`);
  await signIn(web);
  await expectScreen(web, "Moje dokumenty");
});

test("the second half of a double tap never reaches the next screen", async ({ phone }) => {
  await passFirstRun(phone);
  await signIn(phone);
  await phone.getByRole("button", { name: "Rozpocznij" }).dblclick();
  await expect(phone.getByRole("button", { name: "Ustaw PIN" })).toBeVisible();
});

test("the page frame follows the size of the window", async ({ web }) => {
  const welcome = web.getByRole("heading", { name: "Zapraszamy do Strefy Pacjenta" });
  const menu = web.getByRole("navigation");
  const resizeTo = (width: number, height: number) => web.setViewportSize({ width, height });
  await expect(welcome).toBeVisible();
  await resizeTo(1100, 800);
  await expect(welcome).toBeHidden();

  await enterHome(web);
  await expect(menu).toBeVisible();
  await resizeTo(1280, 800);
  await expect(welcome).toBeHidden();
  await resizeTo(768, 1024);
  await expect(menu).toBeHidden();
  await web.getByRole("button", { name: "Menu" }).click();
  await web.getByRole("button", { name: "Recepty" }).click();
  await expectScreen(web, "Recepty");
});

test("who signs out in one tab of a browser is signed out in all of them", async ({ web, servers }) => {
  await enterHome(web);
  const other = await web.context().newPage();
  await other.goto(`${servers.web}/TestResults`);
  await expectScreen(other, "Wyniki badań");
  await web.getByRole("navigation").getByRole("button", { name: "Wyloguj się" }).click();
  await expect(other.getByRole("textbox", { name: "Adres e-mail" })).toBeVisible();
  await other.reload();
  await expect(other.getByRole("textbox", { name: "Adres e-mail" })).toBeVisible();
});

test("all tabs of a browser follow whoever signs in last", async ({ web, servers }) => {
  const other = await web.context().newPage();
  await other.goto(servers.web);
  await enterHome(web);
  // What the start page keeps must not end the session that has begun meanwhile.
  await other.getByRole("button", { name: "Rozpocznij" }).click();
  await expect(findHome(other)).toBeVisible();
  // Both tabs write to the browser's database, which takes a moment.
  await expect(async () => {
    await web.reload();
    await expect(findHome(web)).toBeVisible({ timeout: 20_000 });
  }).toPass();

  // A press on the browser's buttons that comes before the other tab starts anew leads back to its page as it was.
  await other.route(`${servers.web}/`, (route) => route.fulfill({ status: 204 }), { times: 2 });
  const waitForBrokenStart = () => other.waitForEvent("requestfailed", (request) => request.isNavigationRequest());
  const leaving = waitForBrokenStart();
  await web.getByRole("navigation").getByRole("button", { name: "Wyloguj się" }).click();
  await leaving;
  const moving = waitForBrokenStart();
  await other.evaluate(() => window.dispatchEvent(new PopStateEvent("popstate")));
  await moving;
  const start = other.waitForEvent("load");
  await other.evaluate(() => window.dispatchEvent(new PageTransitionEvent("pageshow", { persisted: true })));
  await start;
  await signIn(other, demoAccounts.basic);
  await expect(web.getByRole("button", { name: "Rozpocznij" })).toBeVisible();
});

test("tabs that come back at once renew their session once, as a refresh token may be good for no more", async ({
  web,
  servers,
  control,
}) => {
  // Half a minute before its end, a session counts as run out.
  await control("tokens", { lifetimeSeconds: 32 });
  await enterHome(web);
  const other = await web.context().newPage();
  await other.goto(servers.web);
  await expect(findHome(other)).toBeVisible();
  await web.waitForTimeout(3000);
  await control("tokens", { lifetimeSeconds: 900 });
  const used: string[] = [];
  web.context().on("request", (request) => {
    if (request.url().endsWith("/auth/refresh")) used.push(request.headers().authorization);
  });
  await Promise.all([web.reload(), other.reload()]);
  for (const page of [web, other]) await expect(findHome(page)).toBeVisible();
  expect(used).toEqual([...new Set(used)]);
});

test("with the keyboard and the browser's back button nothing is dropped unasked, and no place is lost", async ({
  web,
}) => {
  await enterHome(web);
  await web.getByRole("navigation").getByRole("button", { name: "Ustawienia konta" }).click();
  const consents = web.getByRole("button", { name: /^Zgody/ });
  await consents.press("Enter");
  await web.getByRole("checkbox", { name: "SMS" }).press("Space");
  await web.goBack();
  const question = web.getByRole("dialog", { name: "Czy chcesz zapisać wprowadzone zmiany?" });
  await question.getByRole("button", { name: "Zapisz zmiany" }).click();
  await expectScreen(web, "Ustawienia konta");

  await consents.press("Enter");
  await expect(web.getByRole("checkbox", { name: "SMS" })).toBeChecked();
  await web.goBack();
  await expectScreen(web, "Ustawienia konta");
  await expect(consents).toBeFocused();
});
