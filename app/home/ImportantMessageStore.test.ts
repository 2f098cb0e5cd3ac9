import { startTestApp } from "app/startTestApp";

const app = startTestApp();

test("the important message stays until the editors take it back, whatever fails meanwhile", async () => {
  const { faults } = app.backend;
  const { importantMessageStore: store } = app.stores;
  const read = async (status?: number) => {
    faults.clear();
    if (status) faults.add({ path: "/strapi/api/important-message", status });
    await store.getImportantMessage();
    return [store.importantMessage?.title, store.state];
  };
  expect(await read(500)).toEqual([undefined, "failed"]);
  expect(await read()).toEqual(["Punkty pobrań czynne dłużej", "ready"]);
  expect(await read(500)).toEqual(["Punkty pobrań czynne dłużej", "ready"]);
  expect(await read(404)).toEqual([undefined, "ready"]);
});

test("room is kept for a message only when there was one the last time", async () => {
  const { faults } = app.backend;
  const { importantMessageStore: store } = app.stores;
  const isExpectedAfter = async (status?: number) => {
    faults.clear();
    if (status) faults.add({ path: "/strapi/api/important-message", status });
    await store.getImportantMessage();
    store.reset();
    return store.isExpected;
  };
  expect(await isExpectedAfter()).toBe(true);
  expect(await isExpectedAfter(500)).toBe(true);
  expect(await isExpectedAfter(404)).toBe(false);
});
