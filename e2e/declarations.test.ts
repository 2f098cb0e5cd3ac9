import type { Page } from "@playwright/test";
import { enterHome } from "./enterHome";
import { expect, expectNoBarriers, test } from "./journey";

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).locator("visible=true").first().click();

const openDeclarations = async (page: Page) => {
  await press(page, "Menu");
  await press(page, "Deklaracja POZ");
};

/** Answers the form with what it suggests, from the patient's data to the last role. */
const passForm = async (page: Page, ...steps: string[]) => {
  for (const step of steps) {
    await expect(page.getByRole("heading", { name: step }).locator("visible=true")).toBeVisible();
    await press(page, "Dalej");
  }
};

test("a child's declaration is edited, and sent to another facility to be signed there", async ({ phone }) => {
  await enterHome(phone);
  await openDeclarations(phone);
  await press(phone, "Zobacz");
  await phone.getByText("Edytuj deklarację").click();
  await press(phone, "ZEL Warszawa, Polna");
  await phone.getByRole("radio", { name: "ZEL Warszawa, Długa" }).click();
  await expectNoBarriers(phone);
  await press(phone, "Dalej");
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
