import { startTestApp } from "app/startTestApp";

test("a message is shown until the editors take it back", async () => {
  const { server, stores } = await startTestApp();
  const { importantMessageStore: store } = stores;
  const read = async (status?: number) => {
    server.backend.faults.clear();
    if (status) server.backend.faults.add({ path: "/strapi/api/important-message", status });
    await store.getImportantMessage();
    return [store.importantMessage?.title, store.state];
  };
  expect(await read(500)).toEqual([undefined, "failed"]);
  expect(await read()).toEqual(["Punkty pobrań czynne dłużej", "ready"]);
  expect(await read(500)).toEqual(["Punkty pobrań czynne dłużej", "ready"]);
  expect(await read(404)).toEqual([undefined, "ready"]);
  await server.close();
});
