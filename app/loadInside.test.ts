import { autorun } from "mobx";
import { MMKVStorage, storageOpened } from "app/platform/storage";
import { rootStore } from "app/rootStoreInstance";

test("the screens inside the app come once their stores know what the device has kept for them", async () => {
  await storageOpened;
  MMKVStorage.set("dashboardStorePersist", JSON.stringify({ closedDashboardItemsId: ["card"] }));
  // As the running app does.
  autorun(() => rootStore.stores.appStore.isAppHydrated);
  const { loadInside } = await import("app/loadInside");
  await loadInside();
  expect(rootStore.stores.dashboardStore.closedDashboardItemsId).toEqual(["card"]);
});
