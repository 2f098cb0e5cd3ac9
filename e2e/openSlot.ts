import type { Page } from "@playwright/test";
import { press } from "./press.ts";

type Wish = {
  /** Asked for only where the account has children. */
  patient?: string;
  payer: string;
};

/** From the home screen to the confirmation of a dermatologist's first free slot, whose name it gives. */
export const openSlot = async (page: Page, { patient, payer }: Wish) => {
  const raised = page.getByRole("tab", { name: "Umów" });
  const inWebVersion = page.getByRole("button", { name: "Umów wizytę", exact: true });
  await raised.or(inWebVersion).click();
  if (patient) await page.getByRole("dialog").getByText(patient).click();
  await page.getByRole("radio", { name: "Konsultacja dermatologa" }).first().click();
  await page.getByRole("radio", { name: payer }).click();
  await press(page, /^Pokaż \d+\+? wizyt/);
  const slot = page.getByRole("button", { name: /^Umów: / }).first();
  const name = (await slot.getAttribute("aria-label")) ?? "";
  await slot.click();
  return name;
};
