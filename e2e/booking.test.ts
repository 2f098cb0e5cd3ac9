import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";
import { openSlot } from "./openSlot";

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
  await expect(phone.getByText("Dzień dobry, Anna")).toBeVisible();
});

test("somebody else takes the slot a moment earlier", async ({ phone, control }) => {
  await enterHome(phone);
  const slot = await openSlot(phone, childWithSubscription);
  await control("rivals", { times: 1 });
  await phone.getByRole("button", { name: "Umów", exact: true }).click();
  await expect(phone.getByRole("dialog")).toContainText("Nie możemy umówić wizyty w podanym terminie");
  await phone.getByRole("button", { name: "OK", exact: true }).click();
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
