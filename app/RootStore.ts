import type { BaseStore } from "app/core/BaseStore";
import { BegunStore } from "app/core/BegunStore";
import { PERSONAL_SNAPSHOTS } from "app/core/constants";
import { firstStores } from "app/firstStores";
import type { insideStores } from "app/insideStores";
import { MMKVStorage } from "app/platform/storage";

type StoreTable = Record<string, new (rootStore: RootStore) => BaseStore>;
type Built<Table extends StoreTable> = { [Name in keyof Table]: InstanceType<Table[Name]> };

type LifecycleMethod = "onAppStarted" | "onAppFinished" | "onAppWillGoToBackground" | "onAppWillGoToForeground";

/** The app's own state, the session, which clears itself, and what a person finds again at the next sign-in. */
const KEPT_AT_LOGOUT = ["appStore", "authStore", "layoutStore", ...Object.keys(PERSONAL_SNAPSHOTS)];

/** Every store that has a method of the event's name takes part, without any registration. */
const fanOut = (stores: Record<string, object>, method: LifecycleMethod) => {
  const members: { [Name in LifecycleMethod]?: () => unknown }[] = Object.values(stores);
  for (const store of members) store[method]?.();
};

/** Those of `insideStores` come with the screens that need them. */
type Stores = Built<typeof firstStores> & Built<typeof insideStores>;

/** As a store sees it that there is only one of. */
export type SharedRoot = Omit<RootStore, "stores"> & {
  readonly stores: { [Name in keyof Stores as Stores[Name] extends { isBegun: true } ? never : Name]: Stores[Name] };
};

export class RootStore {
  readonly stores = {} as Stores;
  private hasStarted = false;

  constructor() {
    this.add(firstStores);
  }

  add(table: StoreTable) {
    const added = Object.fromEntries(Object.entries(table).map(([name, Store]) => [name, new Store(this)]));
    Object.assign(this.stores, added);
    for (const store of Object.values(added)) store.build();
    if (this.hasStarted) fanOut(added, "onAppStarted");
  }

  /** The same stores, but for new ones in the place of some. */
  branch(isReplaced: (store: BaseStore) => boolean) {
    const branch: RootStore = Object.create(this, { stores: { value: Object.create(this.stores) } });
    const table: StoreTable = {};
    for (const name in this.stores) {
      const store = this.stores[name as keyof typeof this.stores];
      if (isReplaced(store)) table[name] = store.constructor as StoreTable[string];
    }
    branch.add(table);
    return branch;
  }

  /** With new stores for what a patient is in the middle of. */
  beginAnew() {
    return this.branch((store) => store instanceof BegunStore);
  }

  /** Whether every store that keeps something on the device has read it back. */
  get areStoresHydrated() {
    const stores: object[] = Object.values(this.stores);
    return stores.every((store) => !("isStoreHydrated" in store) || store.isStoreHydrated === true);
  }

  onAppStarted() {
    this.hasStarted = true;
    fanOut(this.stores, "onAppStarted");
  }

  onAppFinished() {
    fanOut(this.stores, "onAppFinished");
  }

  onAppWillGoToBackground() {
    fanOut(this.stores, "onAppWillGoToBackground");
  }

  onAppWillGoToForeground() {
    fanOut(this.stores, "onAppWillGoToForeground");
  }

  resetStores() {
    for (const [key, store] of Object.entries<BaseStore>(this.stores)) {
      if (!KEPT_AT_LOGOUT.includes(key)) store.reset();
    }
  }

  /** The next person must not meet what the device keeps of the last one, even if its store hasn't been there yet. */
  forgetPerson() {
    this.stores.appStore.setDeeplinkForGuest(null);
    this.stores.notificationStore.clearStore();
    for (const [name, snapshot] of Object.entries(PERSONAL_SNAPSHOTS)) {
      MMKVStorage.delete(snapshot);
      this.stores[name as keyof typeof PERSONAL_SNAPSHOTS]?.reset();
    }
  }
}
