import type { BaseStore } from "app/core/BaseStore";
import { PERSONAL_SNAPSHOTS } from "app/core/constants";
import { firstStores } from "app/firstStores";
import type { homeStores } from "app/homeStores";
import { MMKVStorage } from "app/platform/storage";

type StoreTable = Record<string, new (rootStore: RootStore) => BaseStore>;
type Built<Table extends StoreTable> = { [Name in keyof Table]: InstanceType<Table[Name]> };

type LifecycleMethod = "onAppStarted" | "onAppFinished" | "onAppWillGoToBackground" | "onAppWillGoToForeground";

/** The app's own state, the session, which clears itself, and what a person finds again at the next sign-in. */
const KEPT_AT_LOGOUT = ["appStore", "authStore", "layoutStore", ...Object.keys(PERSONAL_SNAPSHOTS)];

/** Every store that has a method of the event's name takes part, without any registration. */
export class RootStore {
  /** Those of `homeStores` come with the screens that need them. */
  readonly stores = {} as Built<typeof firstStores> & Built<typeof homeStores>;

  constructor() {
    this.add(firstStores);
  }

  add(table: StoreTable) {
    const added = Object.entries(table).map(([name, Store]) => [name, new Store(this)] as const);
    Object.assign(this.stores, Object.fromEntries(added));
    for (const [, store] of added) store.build();
  }

  onAppStarted() {
    this.fanOut("onAppStarted");
  }

  onAppFinished() {
    this.fanOut("onAppFinished");
  }

  onAppWillGoToBackground() {
    this.fanOut("onAppWillGoToBackground");
  }

  onAppWillGoToForeground() {
    this.fanOut("onAppWillGoToForeground");
  }

  resetStores() {
    for (const [key, store] of Object.entries<BaseStore>(this.stores)) {
      if (!KEPT_AT_LOGOUT.includes(key)) store.reset();
    }
  }

  resetDashboardStore() {
    this.stores.appStore.setDeeplinkForGuest(null);
    this.forget("dashboardStore");
  }

  resetDeclarationStore() {
    this.forget("declarationStore");
  }

  /** The next person must not meet what the device keeps of the last one, even if its store hasn't been there yet. */
  private forget(key: keyof typeof PERSONAL_SNAPSHOTS) {
    MMKVStorage.delete(PERSONAL_SNAPSHOTS[key]);
    this.stores[key]?.reset();
  }

  private fanOut(method: LifecycleMethod) {
    const stores: object[] = Object.values(this.stores);
    for (const store of stores as { [Name in LifecycleMethod]?: () => unknown }[]) store[method]?.();
  }
}
