import type { Page } from "@playwright/test";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { makePesel } from "../backend/data/identityNumbers.ts";
import { patientsOnFile } from "../backend/data/patientFiles.ts";
import { enterHome, findHome } from "./enterHome";
import { expect, test } from "./journey";
import { press } from "./press";
import { readRequests } from "./readRequests";
import { PIN, passFirstRun, signIn, typeNewPin } from "./signIn";

const PASSWORD = "Spokojnie.2028";
const DAY = 24 * 60 * 60 * 1000;

const follow = (page: Page, name: string) => page.getByRole("link", { name }).click();
const field = (page: Page, name: string) => page.getByRole("textbox", { name, exact: true });

/** Fills in the registration up to its last button. */
const fillInRegistration = async (page: Page, person: Record<"firstName" | "lastName" | "pesel" | "email", string>) => {
  await follow(page, "Zarejestruj się");
  await field(page, "Imię").fill(person.firstName);
  await page.keyboard.press("Enter");
  await expect(field(page, "Nazwisko")).toBeFocused();
  await field(page, "Nazwisko").fill(person.lastName);
  await field(page, "Numer telefonu").fill("700-800-900");
  await field(page, "PESEL").fill(person.pesel);
  await press(page, "Dalej");
  await field(page, "Adres email").fill(person.email);
  await press(page, "Dalej");
  await field(page, "Nowe hasło").fill(PASSWORD);
  await field(page, "Powtórz nowe hasło").fill(PASSWORD);
  await press(page, "Ustaw hasło");
  await page.getByRole("checkbox").first().click();
  await press(page, "Zaakceptuj");
};

const setPin = async (page: Page) => {
  await press(page, "Rozpocznij");
  await press(page, "Ustaw PIN");
  await typeNewPin(page);
};

const useFinger = (page: Page) => press(page, "Przyłóż palec");

const openMenu = (phone: Page) => press(phone, "Menu");

const expectSignedIn = (phone: Page) => expect(phone.getByRole("tab", { name: "Skierowania" })).toBeVisible();

test("a new person comes from the first start to the signed-in app, and stays there", async ({ phone }) => {
  const pesel = makePesel(new Date("1990-05-06"), 1234);
  await fillInRegistration(phone, { firstName: "Łucja", lastName: "Żak", pesel, email: "lucja@example.com" });
  await press(phone, "Otwórz skrzynkę mailową");
  await press(phone, "Otwórz link");
  await expect(phone.getByText("Twoje konto zostało aktywowane")).toBeVisible();
  await press(phone, "OK");
  await signIn(phone, { email: "lucja@example.com", password: PASSWORD });
  await setPin(phone);
  await press(phone, "Aktywuj");
  await useFinger(phone);
  await expectSignedIn(phone);
  await phone.reload();
  await expectSignedIn(phone);

  await openMenu(phone);
  await press(phone, "Wyloguj się");
  await press(phone, "Zaloguj się danymi biometrycznymi");
  await useFinger(phone);
  await expectSignedIn(phone);
});

test("a digit can be corrected in the middle of a phone number", async ({ phone }) => {
  await follow(phone, "Zarejestruj się");
  const number = field(phone, "Numer telefonu");
  await number.pressSequentially("501200300");
  for (const key of ["Home", "ArrowRight", "ArrowRight", "ArrowRight", "Backspace", "9"]) await number.press(key);
  await expect(number).toHaveValue("509 200 300");
});

test("a guest looks around and then registers", async ({ phone }) => {
  await follow(phone, "Wejdź jako gość (bez zakładania konta)");
  await openMenu(phone);
  await press(phone, "Załóż konto");
  await press(phone, "Dalej");
  await expect(field(phone, "Imię")).toBeFocused();
  await expect(phone.getByText("Wymagany numer telefonu")).toBeVisible();
  await field(phone, "Numer telefonu").fill("700-800-900");
  await expect(phone.getByText("Wymagany numer telefonu")).toBeHidden();
  await press(phone, "Wróć");
  await expect(phone.getByRole("button", { name: "Zaloguj", exact: true })).toBeVisible();
});

test("after the backend has ended a session, the PIN opens the next one", async ({ phone, control }) => {
  await passFirstRun(phone);
  await signIn(phone, { ...demoAccounts.full, password: "zle" });
  await press(phone, "OK");
  await expect(phone.getByText("Wprowadzony e-mail lub hasło jest nieprawidłowe")).toBeVisible();
  await expect(field(phone, "Adres e-mail")).toHaveValue(demoAccounts.full.email);
  await signIn(phone, demoAccounts.full);
  await setPin(phone);
  // Still on its way at the reload, this call would take the refusal with it.
  const lastOfStart = phone.waitForResponse(/UsersStorage/);
  // A tap too many falls on the tab bar that comes in its place.
  await phone.getByRole("button", { name: "Później" }).dblclick();
  await expectSignedIn(phone);
  await lastOfStart;

  // Both with the token that the app has kept, and with a new one.
  await control("faults", { path: "/Users", status: 401, times: 2 });
  await phone.reload();
  await expect(phone.getByText("Wylogowaliśmy Cię ze względów bezpieczeństwa")).toBeVisible();
  await press(phone, "OK");
  const pinField = field(phone, "Podaj PIN, aby zalogować się do aplikacji");
  await expect(pinField).toBeFocused();
  await pinField.pressSequentially("1111");
  await expect(phone.getByText("Kod PIN jest nieprawidłowy")).toBeVisible();
  await phone.keyboard.press("Backspace");
  await expect(phone.getByText("Kod PIN jest nieprawidłowy")).toBeHidden();
  await phone.context().setOffline(true);
  await pinField.fill(PIN);
  await expect(phone.getByText("Nie masz dostępu do internetu")).toBeVisible();
  await phone.context().setOffline(false);
  await press(phone, "OK");
  await pinField.fill(PIN);
  await expectSignedIn(phone);
});

test("on the web, an address that finds its session over leads to its screen, at once or after the sign-in", async ({
  web,
  control,
}) => {
  await enterHome(web);
  await control("tokens", { revoke: demoAccounts.full.email });
  await web.goto(new URL("/changePassword?resetToken=1", web.url()).href);
  await expect(web.getByText("Zapraszamy do Strefy Pacjenta")).toBeVisible();
  await expect(field(web, "Nowe hasło")).toBeVisible();
  await press(web, "Wróć");
  await signIn(web);
  await expect(findHome(web)).toBeVisible();

  await control("tokens", { revoke: demoAccounts.full.email });
  await web.goto(new URL("/TestResults", web.url()).href);
  await signIn(web);
  await expect(web.getByRole("heading", { name: "Wyniki badań" }).locator("visible=true")).toBeVisible();
});

test("on the web, a page that ends every session keeps nobody out", async ({ web, control }) => {
  await enterHome(web);
  await control("faults", { path: "/Prescriptions", status: 401 });
  await web.goto(new URL("/Prescription", web.url()).href);
  await expect(field(web, "Adres e-mail")).toBeVisible();
  const refusal = web.waitForResponse((answer) => answer.status() === 401);
  await signIn(web);
  await refusal;
  await signIn(web);
  await expect(findHome(web)).toBeVisible();
});

test("a session that has run out while the app was closed ends at the next start", async ({ phone, control }) => {
  await enterHome(phone);
  await control("faults", { path: "/auth/refresh", status: 401 });
  await phone.clock.setFixedTime(Date.now() + 60 * DAY);
  await phone.reload();
  await expect(phone.getByText("Wylogowaliśmy Cię ze względów bezpieczeństwa")).toBeVisible();
});

test("a profile that couldn't be read closes nothing, and comes with the next look at the home screen", async ({
  phone,
  control,
}) => {
  await enterHome(phone);
  await control("faults", { path: "/Users", status: 500, times: 1 });
  await phone.reload();
  await expect(findHome(phone)).toBeVisible();
  const accounts = phone.getByRole("button", { name: "Wszyscy" });
  await expect(accounts).toBeHidden();
  await openMenu(phone);
  await press(phone, "Deklaracja POZ");
  await expect(phone.getByRole("heading", { name: "Deklaracja POZ" }).locator("visible=true")).toBeVisible();
  await expect(phone.getByText("Rozszerz konto")).toBeHidden();
  await press(phone, "Wróć");
  await press(phone, "Wróć");
  await expect(accounts).toBeVisible();
});

test("a browser keeps nothing of the key to a new password", async ({ web }) => {
  await web.goto(new URL("/changePassword?resetToken=tajny-klucz", web.url()).href);
  await expect(field(web, "Nowe hasło")).toBeVisible();
  const kept = await web.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  expect(kept).toContain("visit");
  expect(kept).not.toContain("tajny-klucz");
});

test("a forgotten password is replaced through the mailed link; consents that are due come last", async ({ phone }) => {
  const { email, password } = demoAccounts.inactive;
  await passFirstRun(phone);
  await signIn(phone, { email, password });
  await expect(phone.getByText("Konto jest nieaktywne")).toBeVisible();
  await press(phone, "OK");
  await follow(phone, "Nie pamiętam hasła");
  await field(phone, "Adres email").fill(email);
  await press(phone, "Wyślij link resetujący");
  await press(phone, "Otwórz skrzynkę mailową");
  await press(phone, "Otwórz link");
  await field(phone, "Adres email").fill(email);
  await field(phone, "Nowe hasło").fill("za krótkie");
  await field(phone, "Powtórz nowe hasło").fill("za krótkie");
  await press(phone, "Zresetuj hasło");
  await expect(phone.getByRole("dialog")).toContainText("Hasło nie spełnia wymagań");
  await press(phone, "OK");
  await expect(field(phone, "Nowe hasło")).toBeFocused();
  await field(phone, "Nowe hasło").fill(PASSWORD);
  await field(phone, "Powtórz nowe hasło").fill(PASSWORD);
  await press(phone, "Zresetuj hasło");
  await press(phone, "OK");

  await signIn(phone, { email, password: PASSWORD });
  await press(phone, "Rozpocznij");
  await press(phone, "Później");
  await press(phone, "Później");
  await phone.getByRole("checkbox").first().click();
  await press(phone, "Zaakceptuj");
  await expectSignedIn(phone);
});

test("the national login node lets in who confirms, and nobody else", async ({ phone }) => {
  const node = phone.frameLocator("iframe");
  await passFirstRun(phone);
  await press(phone, /Profil Zaufany/);
  await node.getByText("Anna Kowalska").click();
  await node.getByRole("button", { name: "Odmawiam" }).click();
  await expect(phone.getByText("nie powiodło się")).toBeVisible();
  await press(phone, "Wróć");
  await press(phone, /Profil Zaufany/);
  await node.getByRole("button", { name: "Rezygnuję" }).click();
  await press(phone, /Profil Zaufany/);
  await node.getByText("Anna Kowalska").click();
  await node.getByRole("button", { name: "Potwierdzam" }).click();
  await expect(phone.getByText("Rozpocznij")).toBeVisible();
});

test("a login node that can't be reached leaves the patient at the form, with what was typed", async ({
  phone,
  control,
}) => {
  await passFirstRun(phone);
  await field(phone, "Adres e-mail").fill(demoAccounts.full.email);
  await control("faults", { path: "/wk/v1/sso/authn", status: 503, times: 1 });
  await press(phone, /Profil Zaufany/);
  await expect(phone.getByText("Ups, coś poszło nie tak")).toBeVisible();
  await press(phone, "OK");
  await expect(field(phone, "Adres e-mail")).toHaveValue(demoAccounts.full.email);
});

test("on the web, only the browser that has set out for the login node comes back signed in", async ({
  web,
  servers,
}) => {
  const node = await (await fetch(`${servers.backend}/wk/v1/sso/authn?sourcePath=login`)).text();
  const [, address] = node.match(/action="([^"]+)"/) ?? [];
  const [, stranger] = node.match(/value="(\d{11})"/) ?? [];
  const { url } = await fetch(`${address}?${new URLSearchParams({ decision: "confirm", person: stranger })}`);
  const followStranger = async () => {
    await web.goto(`${servers.web}/wklogin${new URL(url).search}`);
    await expect(web.getByText("nie powiodło się")).toBeVisible();
    await press(web, "Wróć");
  };
  const objection = web.getByText("Podaj prawidłowy numer PESEL");
  const goToNodeAndBack = async () => {
    await press(web, /Profil Zaufany/);
    await web.frameLocator("iframe").getByRole("button", { name: "Potwierdzam" }).click();
    await expect(objection).toBeVisible();
    await web.goBack();
    await expect(web.getByRole("button", { name: "Zaloguj" })).toBeVisible();
  };
  await followStranger();
  await goToNodeAndBack();
  // The start page is seen before the app runs, which then notes that nobody is at the node any more.
  await press(web, "Zaloguj");
  await expect(web).toHaveURL(`${servers.web}/FirstLoginCheck`);
  await followStranger();

  await goToNodeAndBack();
  await web.goForward();
  await expect(objection).toBeVisible();
  await web.getByText("Anna Kowalska").click();
  await press(web, "Potwierdzam");
  await expect(web.getByText("Rozpocznij")).toBeVisible();
});

test("on the web, a link is no way back from a login node that has never been reached", async ({ web, servers }) => {
  await passFirstRun(web);
  await press(web, /Profil Zaufany/);
  await expect(web.frameLocator("iframe").getByRole("button", { name: "Potwierdzam" })).toBeVisible();
  await web.goBack();
  await expect(field(web, "Adres e-mail")).toBeVisible();
  await web.goForward();
  await web.goto(`${servers.web}/wklogin?success=true&requestId=1`);
  await expect(web.getByText("nie powiodło się")).toBeVisible();
  expect(await readRequests(servers)).not.toContain("sso/login");
});

test("on the web, a parent comes back from the login node with the account of the child for whom they went", async ({
  web,
}) => {
  await web.route(/\/Users\?/, async (route) => {
    const response = await route.fetch();
    const { results } = await response.json();
    for (const child of results[0].linkedAccounts) child.level = "Incomplete";
    await route.fulfill({ response, json: { results } });
  });
  await enterHome(web, demoAccounts.withoutAddress);
  await press(web, "Ustawienia konta");
  await press(web, /^Powiązane konta/);
  await web.getByText("Leon Zieliński").click();
  await web.getByText("Rozszerz konto").click();
  await press(web, /^Zaloguj się przez/);
  const sent = web.waitForRequest(/sso.verification/);
  await web.frameLocator("iframe").getByRole("button", { name: "Potwierdzam" }).click();
  expect((await sent).postDataJSON()).toMatchObject({ firstName: "LEON" });
});

test("on the web, the login node's first page can't act as the portal, and a form that it would send is sent", async ({
  web,
  servers,
  control,
}) => {
  await control("faults", {
    path: "/wk/v1/sso/authn",
    contentType: "text/html",
    body: `<body onload="document.forms[0].submit()"><script>parent.document.title = "Obcy"</script>
      <form method="post" action="${servers.backend}/login-node"><input type="hidden" name="request" value="1"></form>`,
  });
  await passFirstRun(web);
  const titles: string[] = [];
  await web.exposeFunction("tellTitle", (text: string) => titles.push(text));
  await web.evaluate(() => {
    const head = document.querySelector("title") as Node;
    new MutationObserver(() => Object(window).tellTitle(document.title)).observe(head, { childList: true });
  });
  const sent = web.waitForRequest(`${servers.backend}/login-node`);
  await press(web, /Profil Zaufany/);
  expect((await sent).postData()).toBe("request=1");
  expect(titles).not.toContain("Obcy");
});

test("on the web, the login node's first page leads on in whichever way it does", async ({ web, servers, control }) => {
  const next = `${servers.backend}/login-node/next?a=1&b=2`;
  const form = `<form method="post" action="${next}"><input type="hidden" name="request" value="1"></form>`;
  await passFirstRun(web);
  for (const body of [
    `<meta http-equiv="refresh" content="0; URL='${next.replace("&", "&amp;")}'"><p>Przekierowujemy…</p>`,
    `<script>window.location.href = "${next.replaceAll("/", "\\/").replace("&", "\\u0026")}";</script>`,
    JSON.stringify(form),
  ]) {
    await control("faults", { path: "/wk/v1/sso/authn", contentType: "text/html", body, times: 1 });
    await press(web, /Profil Zaufany/);
    await expect(web).toHaveURL(next);
    await web.goBack();
    await expect(field(web, "Adres e-mail")).toBeVisible();
  }
  const body = `<meta http-equiv="refresh" content="900; URL=${next}"><a href="${next}&bank=1">Mój bank</a>`;
  await control("faults", { path: "/wk/v1/sso/authn", contentType: "text/html", body, times: 1 });
  await press(web, /Profil Zaufany/);
  await web.frameLocator("iframe").getByText("Mój bank").click();
  await expect(web).toHaveURL(`${next}&bank=1`);
});

test("on the web, a registration survives the way to the login node and back, but not if it is given up there", async ({
  web,
  servers,
  control,
}) => {
  const [{ firstName, lastName, pesel }] = patientsOnFile;
  const node = web.frameLocator("iframe");
  const goToNode = async () => {
    await fillInRegistration(web, { firstName, lastName, pesel, email: "marek@example.com" });
    await press(web, /Potwierdź tożsamość/);
  };
  await goToNode();
  await node.getByRole("button", { name: "Rezygnuję" }).click();
  await follow(web, "Zarejestruj się");
  await expect(field(web, "Imię")).toHaveValue("");

  await web.goto(servers.web);
  await goToNode();
  // Anybody could send a link to the way back, which opens in a tab of its own.
  const otherTab = await web.context().newPage();
  await otherTab.goto(`${servers.web}/verifyAccountCreation?success=true&requestId=1`);
  await expect(otherTab.getByText("Nie wiemy, czy konto już powstało")).toBeVisible();
  expect(await readRequests(servers)).not.toContain("account-verification");

  await control("faults", { path: "/wk/v1/sso/account-verification", status: 503, delayMs: 60_000, times: 1 });
  await node.getByText(`${firstName} ${lastName}`).click();
  await node.getByRole("button", { name: "Potwierdzam" }).click();
  await expect.poll(() => readRequests(servers)).toContain("account-verification");
  // Nobody waits for ever.
  await web.reload();
  await expect(web.getByText("Wysłaliśmy link autoryzacyjny")).toBeVisible();
});

test("the way back from the page about the mail leads out of the registration", async ({ web }) => {
  const pesel = makePesel(new Date("1991-05-06"), 1234);
  await fillInRegistration(web, { firstName: "Ewa", lastName: "Lis", pesel, email: "ewa@example.com" });
  await expect(web.getByText("Wysłaliśmy link autoryzacyjny")).toBeVisible();
  await web.goBack();
  await expect(web.getByRole("button", { name: "Zaloguj", exact: true })).toBeVisible();
});

test("every way in can be seen in the low window of a laptop that enlarges the page", async ({ web }) => {
  await web.setViewportSize({ width: 1093, height: 520 });
  await web.reload();
  await expect(web.getByText("Wejdź jako gość")).toBeInViewport({ ratio: 1 });
});
