import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";

test("a first visit at a specialist", async ({ phone }) => {
  await enterHome(phone, demoAccounts.basic);
  await phone.getByRole("button", { name: "Umów wizytę" }).click();
  await expect(phone.getByRole("button", { name: "Pokaż wizyty" })).toBeDisabled();
  await phone.getByRole("button", { name: "Szukaj: Usługa" }).click();
  await phone.getByRole("textbox", { name: "Wyszukaj usługę" }).fill("dermat");
  await phone.getByRole("button", { name: "Konsultacja dermatologa" }).click();
  await phone.getByRole("radio", { name: "Płacę sam" }).click();

  const show = phone.getByRole("button", { name: /^Pokaż \d+\+? wizyt/ });
  await expect(show).toBeEnabled();
  await expectNoBarriers(phone);
  await phone.getByRole("radio", { name: "Warszawa", exact: true }).click();
  await phone.getByRole("checkbox", { name: "Wtorki" }).click();
  await expect(show).toBeEnabled();
  const count = /\d+/.exec(await show.innerText())?.[0];
  await show.click();
  await expect(phone.getByText(`Dostępne wizyty (${count})`)).toBeVisible();
});
