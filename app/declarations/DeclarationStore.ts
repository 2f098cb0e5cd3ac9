import { actionBound, computed, makeObservable, observable } from "mobx";
import { isHydrated, makePersistable } from "mobx-persist-store";
import { BaseStore } from "app/core/BaseStore";
import type { DeclarationStartingRoute } from "app/core/enums";
import type { RootStore } from "app/RootStore";

export class DeclarationStore extends BaseStore {
  /** The declarations sent for signing in person; kept on the device. */
  declarationStatusItems: unknown[] = [];
  declarationStartingRoute?: DeclarationStartingRoute = undefined;

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, {
      declarationStatusItems: observable,
      declarationStartingRoute: observable,
      isStoreHydrated: computed,
      setDeclarationStartingRoute: actionBound,
    });
    makePersistable(this, { name: "declarationStorePersist", properties: ["declarationStatusItems"] });
    this.setInitialState();
  }

  get isStoreHydrated() {
    return isHydrated(this);
  }

  setDeclarationStartingRoute(route: DeclarationStartingRoute) {
    this.declarationStartingRoute = route;
  }
}
