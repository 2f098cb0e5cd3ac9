import { isHydrated, makePersistable } from "mobx-persist-store";
import { BaseStore } from "app/core/BaseStore";
import { PERSONAL_SNAPSHOTS } from "app/core/constants";
import type { DeclarationStartingRoute } from "app/core/enums";
import { snapshotStorage } from "app/core/snapshotStorage";

export class DeclarationStore extends BaseStore {
  /** The declarations sent for signing in person; kept on the device. */
  declarationStatusItems: unknown[] = [];
  declarationStartingRoute?: DeclarationStartingRoute = undefined;

  protected onBuilt() {
    makePersistable(this, {
      name: PERSONAL_SNAPSHOTS.declarationStore,
      properties: ["declarationStatusItems"],
      storage: snapshotStorage,
    });
  }

  get isStoreHydrated() {
    return isHydrated(this);
  }

  setDeclarationStartingRoute(route: DeclarationStartingRoute) {
    this.declarationStartingRoute = route;
  }
}
