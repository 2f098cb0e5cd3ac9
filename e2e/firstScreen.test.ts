/*
 * Checks the time before the app's scripts have arrived, when the page shows only what stands in
 * #drawn. That can already be read, typed into and pressed, and the app must take over without
 * moving anything or losing a key or a press. holdScripts stretches this time for as long as a
 * test needs. Its order matters: hold, reload until "commit", act on the drawn page, release, then
 * look at the app.
 */
import type { Page } from "@playwright/test";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome, findHome } from "./enterHome";
import { expect, test } from "./journey";
import { signIn } from "./signIn";

/** Keeps the app from loading until the returned function runs. */
const holdScripts = async (page: Page) => {
  // The function given to a Promise runs at once, so release is the real one before anything can
  // call it.
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  // All held requests wait for the same promise, so one call frees them together, and later ones
  // pass without delay. If holdScripts is called again on the same page, the newest handler
  // answers first and continue() doesn't hand on to the older ones.
  await page.route("**/*.js", async (route) => {
    await isReleased;
    await route.continue();
  });
  return release;
};

/** Where everything stands but the pictures, which come from the backend. */
const findPlaces = (page: Page) =>
  page.evaluate(() =>
    Array.from(document.querySelectorAll("h1, input, [role=link], button:not([aria-label^=Grafika])"), (element) => {
      // Measured from the window's edge, so a changed scroll position counts as a move, too.
      const { x, y, width, height } = element.getBoundingClientRect();
      return [element.textContent || element.ariaLabel, x, y, width, height];
    }),
  );

const WINDOWS = [
  // The pages are longer than this one.
  { width: 320, height: 400 },
  { width: 320, height: 568 },
  { width: 412, height: 915 },
  { width: 768, height: 1024 },
  { width: 1366, height: 650 },
  { width: 1440, height: 900 },
];

/**
 * Compares the places before and after the app takes over, once for each window size. The text
 * must be on the drawn page, as it tells when that is there. The page keeps the last size, 1440 by
 * 900, for whatever the test does next.
 */
const expectSteadyStart = async (page: Page, text: string) => {
  for (const size of WINDOWS) {
    await page.setViewportSize(size);
    const release = await holdScripts(page);
    // A plain reload waits for the load event, which the held scripts keep back, so it would never
    // get as far as release().
    await page.reload({ waitUntil: "commit" });
    await expect(page.getByText(text)).toBeVisible();
    // A font that comes late changes the width of the text, and the app would be blamed for the
    // move.
    await page.evaluate(() => document.fonts.ready);
    // Where the page is longer than the window, somebody has read on.
    await page.getByText(text).scrollIntoViewIfNeeded();
    const places = await findPlaces(page);
    release();
    // Until #drawn has gone, the second measurement could still be of the drawn page and would
    // prove nothing.
    await expect(page.locator("#drawn")).toHaveCount(0);
    expect(await findPlaces(page)).toEqual(places);
    await page.unroute("**/*.js");
  }
};

const signOut = async (page: Page) => {
  await page.getByRole("button", { name: "Wyloguj się" }).click();
  // The form has to be there before a test reloads, or the page could start while the session is
  // still being ended.
  await expect(page.getByRole("textbox", { name: "Adres e-mail" })).toBeVisible();
};

test("a new visitor reads the start page before the app is there, and nothing moves when it comes", async ({ web }) => {
  await expectSteadyStart(web, "Wejdź jako gość");
  const release = await holdScripts(web);
  await web.reload({ waitUntil: "commit" });
  await web.getByRole("button", { name: "Zaloguj" }).click();
  release();
  await expect(web.getByRole("button", { name: "Przejdź dalej" })).toBeVisible();
});

test("a press that begins before the app is there ends as one", async ({ web }) => {
  const release = await holdScripts(web);
  await web.reload({ waitUntil: "commit" });
  await web.getByRole("button", { name: "Zaloguj" }).hover();
  await web.mouse.down();
  release();
  // The button is still held down here. If the element under the mouse were replaced between press
  // and release, the browser wouldn't send a click to either button, so the press has to be
  // carried over.
  await expect(web.locator("#app")).toContainText("Zaloguj");
  await web.mouse.up();
  await expect(web.getByRole("button", { name: "Przejdź dalej" })).toBeVisible();
});

test("a busy browser shows the app only once it follows presses", async ({ web }) => {
  // What React does after it has drawn comes by such messages.
  await web.addInitScript(() => {
    // Each message is sent 300 ms late, which widens the gap between drawing and following
    // presses. It's a function, not an arrow, because it needs the port as its "this".
    const { postMessage } = MessagePort.prototype;
    MessagePort.prototype.postMessage = function (message: unknown) {
      setTimeout(() => postMessage.call(this, message), 300);
    };
  });
  await web.reload({ waitUntil: "commit" });
  await web.locator("#drawn").waitFor();
  await web.evaluate(
    () =>
      new Promise<void>((resolve) => {
        // Runs in the page, as a call from the test would come too late. The observer reports
        // right after #drawn has been taken away, and the button is pressed in that very moment.
        // If there is no such button, nothing is pressed and the expectation below fails.
        const press = () => {
          if (document.getElementById("drawn")) return;
          const buttons = [...document.querySelectorAll("button")];
          buttons.find(({ textContent }) => textContent === "Zaloguj")?.click();
          resolve();
        };
        new MutationObserver(press).observe(document.getElementById("root") as HTMLElement, { childList: true });
      }),
  );
  await expect(web.getByRole("button", { name: "Przejdź dalej" })).toBeVisible();
});

test("whoever lacks a part of the app is told, and can load it again", async ({ web }) => {
  // Playwright forgets the other requests that it holds when it counts by itself.
  let toLose = 1;
  // The first request finds 1 and is aborted, the second finds 0 and goes through, as do all after
  // it. So the button for loading again succeeds.
  await web.route("**/*.js", (route) => (toLose-- > 0 ? route.abort() : route.continue()));
  await web.reload();
  await expect(web.getByRole("alert")).toContainText("Nie udało się wczytać całej strony");
  await web.getByRole("button", { name: "Wczytaj ponownie" }).click();
  await web.getByRole("button", { name: "Zaloguj" }).click();
  await expect(web.getByRole("button", { name: "Przejdź dalej" })).toBeVisible();
});

test("a known visitor types and presses before the app is there, and is signed in", async ({ web }) => {
  await enterHome(web);
  await signOut(web);
  await expectSteadyStart(web, "Nie pamiętam hasła");

  const { email, password } = demoAccounts.full;
  // What is typed before and after the app comes. With "anna" and "pin" the rounds are: "nna",
  // then "a", Enter, "pin", Enter; "anna", Enter, "in", then "p", Enter; and everything at once,
  // with nothing left to type.
  for (const [before, after] of [
    [email.slice(1), `${email[0]}\n${password}\n`],
    [`${email}\n${password.slice(1)}`, `${password[0]}\n`],
    [`${email}\n${password}\n`, ""],
  ]) {
    const release = await holdScripts(web);
    await web.reload({ waitUntil: "commit" });
    await web.getByRole("textbox", { name: "Adres e-mail" }).click();
    await web.keyboard.type(before);
    // The letter that is still missing is the first.
    await web.keyboard.press("Home");
    release();
    // Nothing is clicked from here on, so the rest of the text lands in the right place only if
    // the app has kept the field, its content and the position of the cursor.
    await expect(web.locator("#drawn")).toHaveCount(0);
    await web.keyboard.type(after);
    await expect(findHome(web)).toBeVisible();
    await signOut(web);
  }

  const release = await holdScripts(web);
  await web.reload({ waitUntil: "commit" });
  await web.getByRole("link", { name: "Nie pamiętam hasła" }).press("Enter");
  release();
  await expect(web.getByRole("heading", { name: "Wprowadź adres email" })).toBeVisible();
});

test("whoever is signed in sees no form and can sign out, even while the browser's store is full", async ({ web }) => {
  await enterHome(web);
  await signOut(web);
  await web.evaluate(() => {
    // Halving the size fills the store to the brim. With room for 5,000,000 characters, 8,388,608
    // fail, 4,194,304 fit, the next two sizes fail, 524,288 fit, and so on down to one.
    for (let size = 2 ** 23; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`filler${size}`, "x".repeat(size));
      } catch {
        // Half of it may still fit.
      }
    }
  });
  await signIn(web);
  await expect(findHome(web)).toBeVisible();
  // The browser's database takes a moment to keep the session.
  await web.waitForFunction(() => Number(localStorage.getItem("zel.visitor")));
  const release = await holdScripts(web);
  await web.reload({ waitUntil: "commit" });
  // On a page that has hardly begun, #drawn is missing as well, and the count of 0 would pass too
  // early. The scripts are still held, so it isn't the app that has removed the form.
  await web.waitForFunction(() => document.readyState !== "loading");
  await expect(web.locator("#drawn")).toHaveCount(0);
  release();
  await expect(findHome(web)).toBeVisible();
  await signOut(web);
});
