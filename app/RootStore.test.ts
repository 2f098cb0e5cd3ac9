import "app/insideParts";
import { runInAction } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import { MMKVStorage, storageOpened } from "app/platform/storage";
import { RootStore } from "app/RootStore";
import { rootStore } from "app/rootStoreInstance";

const { stores } = rootStore;

test("logout gives every store its first state back, however often", () => {
  const { modalStore, authorizedPersonStore, dashboardStore, layoutStore } = stores;
  for (const round of [1, 2]) {
    runInAction(() => {
      modalStore.openAlert({ title: `Round ${round}` });
      authorizedPersonStore.setAuthorizedPersons([{ id: round, firstName: "Jan", lastName: "Kowalski", phone: "" }]);
      dashboardStore.closedDashboardItemsId = ["kept"];
      layoutStore.setWindowWidth(375);
    });
    rootStore.resetStores();
    expect(modalStore).toMatchObject({ isVisibleModal: false, alertModal: undefined });
    expect(authorizedPersonStore.authorizedPersons).toEqual([]);
    expect(dashboardStore.closedDashboardItemsId).toEqual(["kept"]);
    expect(layoutStore.windowWidth).toBe(375);
  }
  rootStore.forgetPerson();
  expect(dashboardStore.closedDashboardItemsId).toEqual([]);
});

test("a store takes part in the app's life by having a method of the event's name", () => {
  const onAppStarted = jest.fn();
  Object.assign(stores.faqStore, { onAppStarted });
  rootStore.onAppStarted();
  expect(onAppStarted).toHaveBeenCalledTimes(1);
});

describe("before the screens inside the app have come", () => {
  const onAppStarted = jest.fn();
  class LateStore extends BaseStore {
    onAppStarted = onAppStarted;
  }

  test("the next person doesn't meet what the device has kept of the last one", async () => {
    await storageOpened;
    MMKVStorage.set("declarationStorePersist", JSON.stringify({ declarationStatusItems: ["somebody else's"] }));
    new RootStore().forgetPerson();
    expect(MMKVStorage.getString("declarationStorePersist")).toBeUndefined();
  });

  test("the app's start isn't lost on the stores that come with them", () => {
    const root = new RootStore();
    root.add({ early: LateStore });
    expect(onAppStarted).not.toHaveBeenCalled();
    root.onAppStarted();
    root.add({ late: LateStore });
    expect(onAppStarted).toHaveBeenCalledTimes(2);
  });
});
