import type { Page } from "@playwright/test";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { expect, test } from "./journey";

const signIn = async (page: Page) => {
  const { email, password } = demoAccounts.full;
  await page.getByText("Zaloguj", { exact: true }).click();
  await page.getByText("Przejdź dalej").click();
  await page.getByRole("textbox", { name: "Adres e-mail" }).fill(email);
  await page.getByLabel("Wprowadź hasło").fill(password);
  const [answer] = await Promise.all([
    page.waitForResponse((response) => response.url().endsWith("/auth/login")),
    page.getByLabel("Wprowadź hasło").press("Enter"),
  ]);
  return answer.json();
};

/** Everything that the browser keeps for the page, as somebody with a copy of its files would read it. */
const readKeptText = (page: Page) =>
  page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open("zel-protected");
      request.onsuccess = () => resolve(request.result);
    });
    const entries = await new Promise<{ content: ArrayBuffer }[]>((resolve) => {
      const request = database.transaction("entries").objectStore("entries").getAll();
      request.onsuccess = () => resolve(request.result);
    });
    database.close();
    const sealed = entries.map(({ content }) => new TextDecoder("latin1").decode(content));
    return { plain: JSON.stringify(localStorage), sealed: sealed.join() };
  });

test("a session survives a reload and is never kept in clear", async ({ phone }) => {
  const { accessToken, refreshToken } = await signIn(phone);
  await expect(phone.getByText("Rozpocznij")).toBeVisible();
  await phone.reload();
  await expect(phone.getByText("Rozpocznij")).toBeVisible();

  const { plain, sealed } = await readKeptText(phone);
  expect(sealed.length).toBeGreaterThan(accessToken.length);
  for (const token of [accessToken, refreshToken]) expect(plain + sealed).not.toContain(token);
});
