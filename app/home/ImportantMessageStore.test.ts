import { startTestApp } from "app/startTestApp";

test("a message is shown only while it is known to hold", async () => {
  const { server, stores } = await startTestApp();
  const { importantMessageStore: store } = stores;
  const read = async (status?: number) => {
    server.backend.faults.clear();
    if (status) server.backend.faults.add({ path: "/strapi/api/important-message", status });
    await store.getImportantMessage();
    return [store.importantMessage?.title, store.hasFailed];
  };
  expect(await read()).toEqual(["Punkty pobrań czynne dłużej", false]);
  expect(await read(500)).toEqual([undefined, true]);
  // None is published.
  expect(await read(404)).toEqual([undefined, false]);
  await server.close();
});
