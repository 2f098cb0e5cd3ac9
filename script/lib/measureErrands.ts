import type { Browser, Locator, Page } from "playwright-core";
import type { Backend } from "../../backend/Backend.ts";
import { openSlot } from "../../e2e/openSlot.ts";
import { press } from "../../e2e/press.ts";
import { PIN, typeNewPin } from "../../e2e/signIn.ts";
import { openHome } from "./openHome.ts";

/** Milliseconds that every call takes, so long that drawing hardly counts. */
const DELAY = 1000;
/** For what nobody waits for. */
const REST = 1000;

/** What a patient does, from a press to what it is for. */
type Errand = {
  name: string;
  /** The calls of which each needs the last one's answer or must follow it, and some time for drawing. */
  goal: number;
  /** The way there from home. */
  prepare?: (page: Page) => Promise<unknown>;
  start: (page: Page) => Promise<unknown>;
  findWanted: (page: Page) => Locator;
};

const free = { patient: "Zofia Kowalska", payer: "Abonament Rodzinny Komfort" };
const paid = { patient: "Anna Kowalska", payer: "Płacę sam" };

const findButton = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true, disabled: false });
const findVisit = (page: Page) => findButton(page, /^Anuluj wizytę: /);
const findNumber = (page: Page) => findButton(page, /^Pokaż \d+\+? wizyt/);
const findWayHome = (page: Page) => findButton(page, "Powrót do ekranu głównego");
const findCashButton = (page: Page) => findButton(page, "Zapłać w oddziale");
const findPinField = (page: Page) => page.getByRole("textbox", { name: /^Podaj PIN/ });

const signOutWithPin = async (page: Page) => {
  for (const name of ["Menu", "Ustawienia konta", /^Logowanie/, "Zmiana kodu PIN"]) await press(page, name);
  await typeNewPin(page);
  await page.getByText("Ustawiono nowy PIN").waitFor();
  await page.reload();
  for (const name of ["Menu", "Wyloguj się"]) await press(page, name);
  await findPinField(page).waitFor();
};

export const errands: Errand[] = [
  {
    name: "start with the session kept",
    goal: 1.7,
    start: (page) => page.reload({ waitUntil: "commit" }),
    findWanted: findVisit,
  },
  {
    name: "PIN to the first visit",
    goal: 2.8,
    prepare: signOutWithPin,
    start: (page) => findPinField(page).fill(PIN),
    findWanted: findVisit,
  },
  {
    name: "payer to the number of visits",
    goal: 1.4,
    prepare: async (page) => {
      await page.getByRole("tab", { name: "Umów" }).click();
      await page.getByRole("dialog").getByText(paid.patient).click();
      await page.getByRole("radio", { name: "Konsultacja dermatologa" }).first().click();
    },
    start: (page) => page.getByRole("radio", { name: paid.payer }).click(),
    findWanted: findNumber,
  },
  {
    name: "referral to the number of visits",
    goal: 1.5,
    prepare: async (page) => {
      await page.getByRole("tab", { name: "Skierowania" }).click();
      await findButton(page, /^Umów wizytę: /)
        .first()
        .waitFor();
    },
    start: (page) => press(page, /^Umów wizytę: Konsultacja alergologa/),
    findWanted: findNumber,
  },
  {
    name: "confirmation to the cart",
    goal: 2.4,
    prepare: (page) => openSlot(page, paid),
    start: (page) => press(page, "Umów"),
    findWanted: findCashButton,
  },
  {
    name: "confirmation to the result, with nothing to pay",
    goal: 2.4,
    prepare: (page) => openSlot(page, free),
    start: (page) => press(page, "Umów"),
    findWanted: findWayHome,
  },
  {
    name: "cart to the result, to be paid at the facility",
    goal: 4.4,
    prepare: async (page) => {
      await openSlot(page, paid);
      await press(page, "Umów");
      await findCashButton(page).waitFor();
    },
    start: (page) => findCashButton(page).click(),
    findWanted: findWayHome,
  },
  {
    name: "result to the visits at home",
    goal: 0.4,
    prepare: async (page) => {
      await openSlot(page, free);
      await press(page, "Umów");
      await findWayHome(page).waitFor();
    },
    start: (page) => findWayHome(page).click(),
    findWanted: findVisit,
  },
  {
    name: "person to the order of drugs",
    goal: 1.4,
    prepare: async (page) => {
      await page.getByRole("tab", { name: "Recepty" }).click();
      await press(page, /^Zamów receptę/);
    },
    start: (page) => page.getByRole("dialog").getByText(paid.patient).click(),
    findWanted: (page) => findButton(page, /Wybierz lek/),
  },
  {
    name: "video visit to the call",
    goal: 3.4,
    prepare: async (page) => {
      await page.context().grantPermissions(["camera", "microphone"]);
      await press(page, /^Dołącz do wideokonsultacji/);
      await findButton(page, "Rozpocznij").waitFor();
    },
    start: (page) => press(page, "Rozpocznij"),
    findWanted: (page) => findButton(page, "Rozłącz się"),
  },
];

/** How many calls one after the other the patient waits for. */
export const countRounds = async (browser: Browser, address: string, backend: Backend, errand: Errand) => {
  const page = await openHome(browser, address);
  await errand.prepare?.(page);
  await page.waitForTimeout(REST);
  backend.faults.add({ path: "/", delayMs: DELAY });
  const start = performance.now();
  await errand.start(page);
  const wanted = errand.findWanted(page).first();
  // Playwright's own waiting looks only every half second after a while.
  while (!(await wanted.isVisible())) await page.waitForTimeout(10);
  const rounds = (performance.now() - start) / DELAY;
  await page.close();
  backend.reset();
  return rounds;
};
