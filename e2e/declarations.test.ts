/*
 * Takes the patient through "Deklaracja POZ" in a real browser: filling in, previewing, signing
 * and coming back to it. Each test enters the home screen with a demo account, opens the form and
 * answers it. The first three go as far as a signature or a handover to the facility, the last
 * stops at a refused form. passForm carries the long stretches: it gets the headings in the order
 * in which the steps must come, so a step that is missing or out of place stops the test there.
 */
import type { Page } from "@playwright/test";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome, findHome } from "./enterHome";
import { expectScreen } from "./expectScreen";
import { expect, expectNoBarriers, test } from "./journey";
import { press } from "./press";
import { readRequests } from "./readRequests";

/**
 * The phone has this entry behind its menu. The web test presses it straight from the home screen,
 * and so does without this function.
 */
const openDeclarations = async (page: Page) => {
  await press(page, "Menu");
  await press(page, "Deklaracja POZ");
};

/** Answers the form with what it suggests, from the patient's data to the last role. */
const passForm = async (page: Page, ...steps: string[]) => {
  // "Dalej" is on every step, so the heading has to be awaited first, or a quick press could hit
  // the step before. "II. Dane dotyczące świadczeniodawcy" comes once for each role, but always
  // with a "III." heading in between, so seeing it again means that the form has moved on.
  for (const step of steps) {
    await expect(page.getByRole("heading", { name: step }).locator("visible=true")).toBeVisible();
    await press(page, "Dalej");
  }
};

test("a child's declaration is edited, and sent to another facility to be signed there", async ({ phone }) => {
  await enterHome(phone);
  await openDeclarations(phone);
  await press(phone, /^Zobacz: /);
  await phone.getByText("Edytuj deklarację").click();
  // The button's name holds the facility that is chosen now, Polna. Długa takes its place in the
  // next line, and both messages at the end of the test must name that one.
  await press(phone, "Wybierz placówkę: ZEL Warszawa, Polna");
  await phone.getByRole("radio", { name: "ZEL Warszawa, Długa" }).click();
  await expectNoBarriers(phone);
  await press(phone, "Dalej");
  // Two roles only: the button for signing has to follow right after the nurse, without steps for
  // a midwife.
  await passForm(
    phone,
    "I. Dane dotyczące świadczeniobiorcy",
    "II. Dane dotyczące świadczeniodawcy",
    "III. Dane dotyczące lekarza",
    "II. Dane dotyczące świadczeniodawcy",
    "III. Dane dotyczące pielęgniarki",
  );
  await press(phone, "Podpisz w placówce");
  await expect(phone.getByText(/^Deklaracja została przesłana do Oddziału:\s+Długa /)).toBeVisible();
  await press(phone, "Rozumiem");
  await expect(phone.getByText(/skierowana do oddziału znajdującego się pod adresem: Długa /)).toBeVisible();
  await expectNoBarriers(phone);
});

/**
 * Six headings, a pair for each role: II and III for the doctor, then the nurse, then the midwife.
 */
const ROLE_STEPS = ["lekarza", "pielęgniarki", "położnej"].flatMap((role) => [
  "II. Dane dotyczące świadczeniodawcy",
  `III. Dane dotyczące ${role}`,
]);

test("a woman's first declaration names a doctor, a nurse and a midwife, and is signed at the login node", async ({
  phone,
}) => {
  await enterHome(phone, demoAccounts.undeclared);
  await openDeclarations(phone);
  await press(phone, "Wypełnij deklarację POZ");
  await press(phone, "Dalej");
  await passForm(phone, "I. Dane dotyczące świadczeniobiorcy");
  // The last answer wants words of its own. Its text field bears the same name as its radio
  // button, so the two are told apart by role, and it's left empty at first.
  for (const answer of [/^po raz trzeci/, /^Okoliczność/, /^z innych przyczyn/]) {
    await phone.getByRole("radio", { name: answer }).locator("visible=true").click();
  }
  // Pressed by itself, not through passForm, since this step must refuse to go on.
  await press(phone, "Dalej");
  await expect(phone.getByText(/^Błąd w formularzu/)).toBeVisible();
  await expectNoBarriers(phone);
  await phone.getByRole("textbox", { name: /^z innych przyczyn/ }).fill("Gabinet zamknięto");
  // The refused step is still open. Its heading is the first of ROLE_STEPS, so passForm begins by
  // pressing "Dalej" on it a second time, now with the reason filled in.
  await passForm(phone, ...ROLE_STEPS);
  await press(phone, "Podgląd wypełnionej deklaracji (Położna)");
  await expect(phone.getByTestId("pdf")).toBeVisible();
  await press(phone, "Wróć");
  await expectNoBarriers(phone);
  await press(phone, "Podpisz Profilem Zaufanym");
  // On the phone the signing page lies in an iframe within the app. In the web version it takes up
  // the whole tab, which is why the next test looks for the same button in the page itself.
  await phone.frameLocator("iframe").getByRole("button", { name: "Podpisuję" }).click();
  await expect(phone.getByText("Udało się podpisać dokumenty")).toBeVisible();
  await expectNoBarriers(phone);
  await press(phone, "Wróć");
  await expect(phone.getByText("Położna", { exact: true })).toBeVisible();
});

test("a signing that was given up is taken up again, and leads back to the web version", async ({
  web,
  control,
  servers,
}) => {
  await enterHome(web, demoAccounts.undeclared);
  await press(web, "Deklaracja POZ");
  await press(web, "Wypełnij deklarację POZ");
  await press(web, "Dalej");
  await passForm(web, "I. Dane dotyczące świadczeniobiorcy", ...ROLE_STEPS);
  // The wait begins before the press, as a download that started earlier than the wait would be
  // missed.
  const saved = web.waitForEvent("download");
  await press(web, "Pobierz wypełnioną deklarację (Lekarz)");
  expect((await saved).suggestedFilename()).toBe("doctor-declaration.pdf");
  await press(web, "Podpisz Profilem Zaufanym");
  await press(web, "Rezygnuję");
  // The form that was given up is kept: it's opened with "Zobacz" and can be signed without being
  // filled in again.
  await press(web, "Deklaracja POZ");
  await press(web, "Zobacz");
  await press(web, "Podpisz Profilem Zaufanym");
  const sign = web.getByRole("button", { name: "Podpisuję" });
  await expect(sign).toBeVisible();
  // A single step back ends at the root address, but two steps forward, by way of the declaration,
  // are needed to stand before the signature again.
  await web.goBack();
  await expect(web).toHaveURL(`${servers.web}/`);
  await web.goForward();
  await expectScreen(web, "Deklaracja POZ");
  await web.goForward();
  // Nobody waits for ever.
  await control("faults", {
    path: "/pdf/v1/document-signature/retrieve-and-send",
    status: 503,
    delayMs: 60_000,
    times: 1,
  });
  await sign.click();
  // The reload may come only once the request has reached the backend. Earlier, it could stop the
  // request from being sent at all, and the test would no longer show a reload in the midst of an
  // answer that takes 60 seconds.
  await expect.poll(() => readRequests(servers)).toContain("retrieve-and-send");
  await web.reload();
  await expect(web.getByText("Udało się podpisać dokumenty")).toBeVisible();
  // What has arrived isn't sent once more, neither by a reload nor by a copy of the tab.
  const copy = web.waitForEvent("popup");
  // A window opened by script gets a copy of its opener's sessionStorage, so it starts out knowing
  // what this tab keeps there.
  await web.evaluate(() => window.open(window.location.href));
  await expect((await copy).getByText("Złożona deklaracja w")).toBeVisible();
  await press(web, "Wróć");
  await expect(web.getByText("Złożona deklaracja w")).toBeVisible();
  await web.goBack();
  await expect(findHome(web)).toBeVisible();
});

test("an address that lacks its street shows where, though that had gone out of sight", async ({ phone }) => {
  await enterHome(phone, demoAccounts.withoutAddress);
  await openDeclarations(phone);
  await press(phone, /^Wypełnij deklarację POZ/);
  // As little as can be seen of the form in large letters
  await phone.setViewportSize({ width: 390, height: 300 });
  // Postcode and house number are filled in so that the street alone is missing. The locator below
  // accepts a single match, so a second "Pole jest wymagane" would fail the test.
  await phone.getByLabel("Kod pocztowy*").fill("00123");
  await phone.getByLabel("Nr domu*").fill("12");
  await press(phone, "Dalej");
  // toBeVisible would also pass for a message that is scrolled out of the window.
  await expect(phone.getByText("Pole jest wymagane")).toBeInViewport();
});
