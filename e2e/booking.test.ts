import type { Page } from "@playwright/test";
import { companies } from "../backend/data/companies.ts";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome, findHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { openSlot } from "./openSlot";
import { press } from "./press";

const childWithSubscription = { patient: "Zofia Kowalska", payer: "Abonament Rodzinny Komfort" };

test("a visit that costs nothing is booked with one press", async ({ phone }) => {
  await enterHome(phone);
  await openSlot(phone, childWithSubscription);
  await expect(phone.getByText("Pacjent: Zofia Kowalska")).toBeVisible();
  await expectNoBarriers(phone);
  await phone.getByRole("button", { name: "Umów", exact: true }).click();
  await expect(phone.getByText("Wizyta została umówiona!")).toBeVisible();
  await expectNoBarriers(phone);
  await phone.getByRole("button", { name: "Powrót do ekranu głównego" }).click();
  await expect(findHome(phone)).toBeVisible();
});

test("who chooses a service with the keyboard goes on from it", async ({ web }) => {
  await enterHome(web, demoAccounts.basic);
  await press(web, "Umów wizytę");
  const service = web.getByRole("radio", { name: "Konsultacja dermatologa" }).first();
  await service.press("Enter");
  await expect(web.getByRole("button", { name: /^Pokaż .*wizyt/ })).toBeVisible();
  await expect(service).toBeChecked();
  await expect(service).toBeFocused();
});

test("somebody else takes the slot a moment earlier", async ({ phone, control }) => {
  await enterHome(phone);
  const slot = await openSlot(phone, childWithSubscription);
  await control("rivals", { times: 1 });
  await phone.getByRole("button", { name: "Umów", exact: true }).click();
  await expect(phone.getByRole("dialog")).toContainText("Nie możemy umówić wizyty w podanym terminie");
  await phone.getByRole("button", { name: "OK", exact: true }).click();
  await expect(phone.getByRole("button", { name: "Umów", exact: true })).toBeFocused();
  await phone.getByRole("button", { name: "Nie umawiaj" }).click();
  const others = phone.getByRole("button", { name: /^Umów: / });
  await expect(others.first()).toBeVisible();
  await expect(phone.getByRole("button", { name: slot, exact: true })).toHaveCount(0);
  await others.first().click();
  await phone.getByRole("button", { name: "Umów", exact: true }).click();
  await expect(phone.getByText("Wizyta została umówiona!")).toBeVisible();
});

test("the connection is lost just after the visit was booked", async ({ phone, control, servers }) => {
  await enterHome(phone);
  await openSlot(phone, childWithSubscription);
  await control("faults", { path: "/Bookings", cut: true });
  await control("faults", { path: "/booking/v1/bookings", method: "POST", cut: true, afterwards: true });
  await phone.getByRole("button", { name: "Umów", exact: true }).click();
  await expect(phone.getByRole("dialog")).toContainText("Nie wiemy, czy wizyta jest już umówiona");
  await phone.getByRole("button", { name: "OK", exact: true }).click();
  await fetch(`${servers.backend}/control/faults`, { method: "DELETE" });
  await phone.getByRole("button", { name: "Umów", exact: true }).click();
  await expect(phone.getByText("Wizyta została umówiona!")).toBeVisible();
  const mails = await (await fetch(`${servers.backend}/control/mail`)).json();
  expect(mails).toHaveLength(1);
});

test("a new account books its first visit, and gives its address on the way", async ({ phone }) => {
  await enterHome(phone, demoAccounts.basic);
  await openSlot(phone, { payer: "Płacę sam" });
  await phone.getByRole("button", { name: "Umów", exact: true }).click();
  await phone.getByRole("textbox", { name: "Kod pocztowy*" }).fill("00123");
  await expect(phone.getByRole("textbox", { name: "Miejscowość" })).toHaveValue("Warszawa");
  await expectNoBarriers(phone);
  await phone.getByRole("button", { name: "Ulica" }).click();
  await phone.getByRole("button", { name: "Marszałkowska" }).click();
  await phone.getByRole("textbox", { name: "Nr domu*" }).fill("7");
  await phone.getByRole("button", { name: "Dalej" }).click();
  await expect(phone.getByText("Marszałkowska 7")).toBeVisible();
  await expectNoBarriers(phone);
  await phone.getByRole("button", { name: "Potwierdź" }).click();
  await phone.getByRole("button", { name: "Umów", exact: true }).click();
  await expect(phone.getByText("Opłać wizytę")).toBeVisible();
});

const openCart = async (page: Page) => {
  await enterHome(page);
  await openSlot(page, { patient: "Anna Kowalska", payer: "Płacę sam" });
  await press(page, "Umów");
};
const openCartOfTwo = async (page: Page) => {
  await openCart(page);
  await press(page, /Dodaj kolejną usługę/);
  await press(page, /^Pokaż \d+\+? wizyt/);
  await press(page, /^Umów: /);
  await press(page, "Umów");
};
const PAY_FIRST = /^Zapłać online: Konsultacja dermatologa/;

test("of two visits one is paid online at the second attempt, the other at the facility", async ({ phone }) => {
  const operator = phone.frameLocator("iframe");
  await openCartOfTwo(phone);
  await press(phone, PAY_FIRST);
  await operator.getByRole("button", { name: "Bank odrzuca płatność" }).click();
  await expect(phone.getByRole("dialog")).toContainText("Płatność nie powiodła się");
  await press(phone, "OK");
  await expectNoBarriers(phone);
  await press(phone, PAY_FIRST);
  await operator.getByRole("button", { name: "Płacę kartą" }).click();
  await operator.getByRole("button", { name: "Wróć do ZEL" }).click();
  await expect(phone.getByText("otrzymaliśmy Twoją płatność")).toBeVisible();
  await phone.keyboard.press("Escape"); // the phone's back button
  await expect(phone.getByText("Do zapłaty: 230.00 zł")).toBeVisible();
  await press(phone, "Zapłać w oddziale");
  await expect(phone.getByText("Zapłać za wizytę w oddziale przed jej rozpoczęciem")).toBeVisible();
});

test("the web version comes back from the payment operator in the same tab", async ({ web, servers }) => {
  await openCartOfTwo(web);
  // Who comes from the operator's site has done nothing here yet, but browsers take each look of a test for an act.
  await web.addInitScript(() =>
    Object.defineProperty(navigator, "userActivation", { value: { hasBeenActive: false } }),
  );
  await press(web, PAY_FIRST);
  await press(web, "Bank odrzuca płatność");
  await expect(web.getByRole("alert").getByText("Płatność nie powiodła się")).toBeVisible();
  await expectNoBarriers(web);
  await press(web, PAY_FIRST);
  const operator = web.getByRole("button", { name: "Płacę kartą" });
  await operator.waitFor();
  await web.goBack();
  await expect(web.getByText("Opłać wizytę")).toBeVisible();
  await web.goForward();
  await web.route("**/Bookings**", async (route) => {
    await web.keyboard.press("Control"); // silences a screen reader
    await route.continue();
  });
  await operator.click();
  await expect(web.getByText("otrzymaliśmy Twoją płatność")).toBeVisible();
  await expect(web.getByRole("heading", { name: "Wizyta została umówiona!" })).toBeFocused();
  await web.unrouteAll();
  await web.goto(`${servers.web}/ScheduleCart`);
  await press(web, "Zapłać w oddziale");
  await expect(web.getByText("Zapłać za wizytę w oddziale przed jej rozpoczęciem")).toBeVisible();
  await press(web, "Powrót do ekranu głównego");
  await expect(web.getByRole("heading", { name: "Strona główna" })).toBeFocused();
  // An address alone pays for nothing.
  await web.goto(`${servers.web}/ScheduleResult?payOnline=true`);
  await expect(findHome(web)).toBeVisible();
});

const cartsOnTheirWay = {
  "an invoice on its way": {
    method: "PUT",
    send: (page: Page) => page.getByRole("button", { name: "Zapłać online" }).press("Enter"),
  },
  "a cart from which a visit is being removed": {
    method: "DELETE",
    send: async (page: Page) => {
      await page.getByRole("link", { name: /^Zrezygnuj: / }).press("Enter");
      await page.getByRole("button", { name: "Tak, rezygnuję" }).press("Enter");
    },
  },
};
for (const [what, { method, send }] of Object.entries(cartsOnTheirWay)) {
  test(`${what} can't be changed with the keyboard either`, async ({ web, control }) => {
    await openCart(web);
    await control("faults", { path: "/", method, status: 500, delayMs: 60_000, times: 1 });
    const sent = web.waitForRequest((request) => request.method() === method);
    await send(web);
    await sent;
    const company = web.getByRole("radio", { name: "Firma" });
    await company.press("Space");
    await expect(company).toBeFocused();
    await expect(company).not.toBeChecked();
  });
}

test("a company's invoice, and a patient who goes back from the operator after paying", async ({ phone, control }) => {
  const [company] = companies;
  await openCart(phone);
  await phone.getByRole("radio", { name: "Firma" }).click();
  await phone.getByRole("textbox", { name: "NIP" }).fill(company.nip.replace(/(\d{3})(\d{3})(\d{2})/, "$1-$2-$3-"));
  await press(phone, "Zapłać online");
  await expect(phone.getByText("Pobierz dane z GUS")).toHaveCount(2);
  await press(phone, "Pobierz dane z GUS");
  await expect(phone.getByText(company.name)).toBeVisible();
  await control("faults", { path: "/payment-operator", cut: true, times: 2 });
  await press(phone, "Zapłać online");
  await press(phone, "Spróbuj ponownie");
  const operator = phone.frameLocator("iframe");
  await operator.getByRole("button", { name: "Płacę kartą" }).click();
  await expect(operator.getByText("Zapłacono")).toBeVisible();
  await press(phone, "Wróć");
  await expect(phone.getByText("otrzymaliśmy Twoją płatność")).toBeVisible();
});

test("a reservation runs out before it is paid", async ({ phone, control }) => {
  await openCart(phone);
  await expect(phone.getByText(/Rezerwacja jest ważna do \d\d:\d\d$/)).toBeVisible();
  await control("wait", { minutes: 16 });
  await press(phone, "Zapłać online");
  await expect(phone.getByRole("dialog")).toContainText("została anulowana");
  await press(phone, "OK");
  await expect(phone.getByText("Nie masz wizyt do opłacenia")).toBeVisible();
});

test("a paid visit is moved to another day, and held there until it is paid anew", async ({ phone }) => {
  await enterHome(phone, demoAccounts.basic);
  await press(phone, /^Konsultacja internisty/);
  await press(phone, "Zmień termin");
  await press(phone, /^Wybierz termin: /);
  await press(phone, "Zmień termin");
  await expect(phone.getByText("Termin wizyty został zmieniony")).toBeVisible();
  await press(phone, "Powrót do ekranu głównego");
  await expect(phone.getByText("Dokończ umawianie wizyty")).toBeVisible();
  await expect(phone.getByRole("button", { name: "Koszyk, liczba wizyt: 1" })).toBeVisible();
});

test("a visit is cancelled, with its refund", async ({ phone }) => {
  await enterHome(phone, demoAccounts.basic);
  const opener = phone.getByRole("button", { name: /^Anuluj wizytę: / });
  const question = phone.getByRole("dialog");
  await opener.press("Enter");
  await expect(question).toContainText("Zwrócimy Ci całą opłatę");
  await phone.keyboard.press("Escape");
  await expect(question).toHaveCount(0);
  await expect(opener).toBeFocused();
  await phone.keyboard.press("Enter");
  await question.getByRole("button", { name: "Anuluj wizytę" }).click();
  await expect(phone.getByText("Wizyta została anulowana")).toBeVisible();
  await expect(phone.getByText("Nie masz nadchodzących wizyt")).toBeVisible();
});
