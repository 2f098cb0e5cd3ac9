import type { Browser } from "playwright-core";
import type { Backend } from "../../backend/Backend.ts";
import { openHome } from "./openHome.ts";
import { watchLongTasks } from "./watchLongTasks.ts";

const doctors = Array.from({ length: 2000 }, (_, index) => ({
  id: 100_000 + index,
  degree: "lek.",
  firstName: "Łucja",
  lastName: `Źródlana-${index + 1}`,
  isActive: true,
}));

/** Searches among 2,000 doctors. Answers how long each task took that held the page up for over 50 ms. */
export const measureDoctorPicker = async (browser: Browser, address: string, backend: Backend): Promise<number[]> => {
  const page = await openHome(browser, address);
  await page.getByRole("tab", { name: "Umów" }).click();
  await page.getByRole("dialog").getByText("Anna Kowalska").click();
  await page.getByRole("radio", { name: "Konsultacja dermatologa" }).click();
  await page.getByRole("radio", { name: "Płacę sam" }).click();
  // All at once, as if the patient had scrolled to the end.
  backend.faults.add({ path: "/Personnel", body: { results: doctors, total: 1 } });
  await page.getByRole("button", { name: "Szukaj: Lekarz" }).click();
  await page.getByText("lek. Źródlana-1 Łucja").waitFor();
  await page.waitForTimeout(500);

  const readLongTasks = await watchLongTasks(page);
  await page.getByRole("textbox", { name: "Wyszukaj lekarza" }).click();
  await page.keyboard.type("zrodlana 1900", { delay: 50 });
  await page.getByText("lek. Źródlana-1900 Łucja").waitFor();
  await page.waitForTimeout(1500);
  const tasks = await readLongTasks();
  await page.close();
  backend.reset();
  return tasks;
};
