import type { Page } from "@playwright/test";
import { facilities } from "../backend/data/catalogue/facilities.ts";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { findReady, press } from "./press";

test("a first visit at a specialist", async ({ phone }) => {
  await enterHome(phone, demoAccounts.basic);
  await phone.getByRole("tab", { name: "Umów" }).click();
  await expect(phone.getByRole("button", { name: "Pokaż wizyty" })).toBeDisabled();
  await phone.getByRole("button", { name: "Szukaj: Usługa" }).click();
  await phone.getByRole("textbox", { name: "Wyszukaj usługę" }).fill("dermat");
  await press(phone, "Konsultacja dermatologa");
  await phone.getByRole("radio", { name: "Płacę sam" }).click();

  const show = phone.getByRole("button", { name: /^Pokaż \d+\+? wizyt/ });
  await expect(show).toBeEnabled();
  await expectNoBarriers(phone);
  await phone.getByRole("radio", { name: "Warszawa", exact: true }).click();
  await phone.getByRole("checkbox", { name: "Wtorki" }).click();
  // Fewer than were counted before, which ends in a plus.
  const showTuesdays = findReady(phone, /^Pokaż \d+ wizyt/);
  const count = /\d+/.exec(await showTuesdays.innerText())?.[0];
  await showTuesdays.click();
  await expect(phone.getByText(`Dostępne wizyty (${count})`)).toBeVisible();
});

const askForSurgeon = async (phone: Page) => {
  await phone.getByRole("tab", { name: "Umów" }).click();
  await phone.getByRole("button", { name: "Szukaj: Usługa" }).click();
  await phone.getByRole("textbox", { name: "Wyszukaj usługę" }).fill("chirurg");
  await phone.getByRole("button", { name: "Konsultacja chirurga", exact: true }).click();
};

test("a service that asks questions first: a patient is led to it", async ({ phone }) => {
  await enterHome(phone, demoAccounts.basic);
  await askForSurgeon(phone);
  await phone.getByRole("button", { name: "Mam świeżą ranę" }).click();
  await phone.getByRole("button", { name: "Jest płytka i przestała krwawić" }).click();
  await expect(phone.getByText("Nie potrzebujesz wizyty")).toBeVisible();
  await phone.getByRole("button", { name: "OK", exact: true }).click();
  await expectNoBarriers(phone);
  await phone.keyboard.press("Escape"); // the phone's back button
  await phone.getByRole("button", { name: "Mam skierowanie do chirurga" }).click();
  await phone.getByRole("button", { name: "Konsultacja chirurga", exact: true }).click();
  await phone.getByRole("radio", { name: "Płacę sam" }).click();
  await expect(phone.getByRole("button", { name: /^Pokaż \d+\+? wizyt/ })).toBeEnabled();
});

test("a service that asks questions first: a guest is led to one that fits better", async ({ phone }) => {
  await phone.getByText("Wejdź jako gość").click();
  await askForSurgeon(phone);
  await phone.getByRole("button", { name: "Nie wiem, do kogo się zgłosić" }).click();
  await expect(phone.getByRole("radio", { name: /^Teleporada internisty/ })).toBeChecked();
  await expect(phone.getByRole("button", { name: /^Pokaż \d+\+? wizyt/ })).toBeEnabled();
});

test("the nearest facility with a free slot tomorrow", async ({ phone }) => {
  await enterHome(phone);
  // Here somebody is on duty every day.
  const [{ name, address }] = facilities;
  const position = { latitude: address.latitude, longitude: address.longitude, heading: 0 };
  await phone.evaluate((settings) => localStorage.setItem("device.settings", settings), JSON.stringify({ position }));
  await phone.getByRole("tab", { name: "Umów" }).click();
  await phone.getByRole("dialog").getByText("Anna Kowalska").click();
  await phone.getByRole("radio", { name: "Konsultacja internisty" }).first().click();
  await phone.getByRole("radio", { name: "Płacę sam" }).click();
  await phone.getByRole("radio", { name: "Blisko mnie" }).click();
  await phone.getByRole("button", { name: "Wybierz dni" }).click();
  // A month is one stop of Tab.
  const today = phone.getByRole("button", { name: /Dzisiaj$/ });
  await phone.getByRole("button", { name: "Następny miesiąc" }).focus();
  for (const key of ["Tab", "ArrowDown", "ArrowLeft"]) await phone.keyboard.press(key);
  // It may be in the next month.
  await expect(phone.locator(":focus")).not.toHaveAccessibleName(/Dzisiaj$/);
  for (const key of ["ArrowRight", "ArrowUp"]) await phone.keyboard.press(key);
  await expect(today).toBeFocused();
  for (const key of ["ArrowRight", "Enter"]) await phone.keyboard.press(key);
  await phone.keyboard.press("Tab");
  await expect(phone.getByRole("button", { name: "Wyczyść" }).last()).toBeFocused();
  await phone.getByRole("button", { name: "Wybierz", exact: true }).click();

  const nearest = phone.getByRole("radio", { name: / k?m$/ }).first();
  await expect(nearest).toContainText(name);
  await nearest.click();
  await press(phone, /^Pokaż \d+ wizyt/);
  await expect(phone.getByText("jutro").last()).toBeVisible();
  await expect(phone.getByText(name).last()).toBeVisible();
});

test("nothing free: what now", async ({ phone }) => {
  await enterHome(phone, demoAccounts.basic);
  await phone.getByRole("tab", { name: "Umów" }).click();
  await phone.getByRole("radio", { name: "Konsultacja dermatologa" }).click();
  await phone.getByRole("radio", { name: "Płacę sam" }).click();
  // Specialists rest on Sundays.
  await phone.getByRole("checkbox", { name: "Niedziele" }).click();
  await expect(phone.getByRole("button", { name: "Brak wizyt" })).toBeDisabled();
  await phone.getByRole("button", { name: "Zobacz, gdzie są wolne terminy" }).click();
  const otherDays = phone.getByRole("button", { name: /^Inne dni i godziny/ });
  await otherDays.click();
  const free = phone.getByRole("button", { name: /^Umów: / });
  await expect(free.first()).toBeVisible();

  await phone.getByRole("button", { name: "Jak najszybciej" }).click();
  await phone.getByRole("checkbox", { name: "Niedziele" }).last().click();
  await expect(phone.getByRole("button", { name: "Brak wizyt" }).last()).toBeDisabled();
  await phone.getByText("Dostępne wizyty (100+)").click({ force: true });
  await expect(phone.getByRole("button", { name: /^Zadzwoń/ })).toBeVisible();
  await expectNoBarriers(phone);
  await otherDays.click();
  await expect(free.first()).toBeVisible();
});

test("a child's paediatrician paid by the public fund", async ({ phone }) => {
  await enterHome(phone);
  await phone.getByRole("tab", { name: "Umów" }).click();
  await phone.getByRole("dialog").getByText("Zofia Kowalska").click();
  await phone.getByRole("radio", { name: "Konsultacja pediatry" }).click();
  await phone.getByRole("radio", { name: "NFZ" }).click();
  await press(phone, /^Pokaż \d+\+? wizyt/);
  const free = phone.getByRole("button", { name: /^Umów: / });
  await expect(free.first()).toBeVisible();
  await expect(phone.getByText("Zofia Kowalska").last()).toBeVisible();
  await expect(phone.getByText("Cena:")).toHaveCount(0);
  await expectNoBarriers(phone);
  await free.first().click();
  await expect(phone.getByRole("heading", { name: "Umów wizytę" })).toBeVisible();
});
