import type { Page } from "@playwright/test";
import { enterHome } from "./enterHome";
import { expect, test } from "./journey";
import { passFirstRun, signIn } from "./signIn";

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
  await passFirstRun(phone);
  const [answer] = await Promise.all([
    phone.waitForResponse((response) => response.url().endsWith("/auth/login")),
    signIn(phone),
  ]);
  const { accessToken, refreshToken } = await answer.json();
  await expect(phone.getByText("Rozpocznij")).toBeVisible();
  await phone.reload();
  await expect(phone.getByText("Rozpocznij")).toBeVisible();

  const { plain, sealed } = await readKeptText(phone);
  expect(sealed.length).toBeGreaterThan(accessToken.length);
  for (const token of [accessToken, refreshToken]) expect(plain + sealed).not.toContain(token);
});

test("the web version finds again what it has kept of a person", async ({ web }) => {
  const key = "zel.dashboardStorePersist";
  const readKept = () => web.evaluate((name) => localStorage.getItem(name), key);
  await enterHome(web);
  await expect.poll(readKept).toBe('{"closedDashboardItemsId":[]}');
  await web.evaluate((name) => localStorage.setItem(name, '{ "closedDashboardItemsId": ["read"] }'), key);
  await web.reload();
  // It is written anew from what the app has read.
  await expect.poll(readKept).toBe('{"closedDashboardItemsId":["read"]}');
});
