import { BaseStore } from "app/core/BaseStore";
import type { AuthStore } from "app/session/AuthStore";

/** One topic of what can be done about the session. The session store holds the state that all of them share. */
export class SessionPart extends BaseStore {
  protected get session(): AuthStore {
    return this.rootStore.stores.authStore;
  }

  protected showMessage(message?: string | null) {
    this.rootStore.stores.modalStore.handleErrorMessage(message);
  }
}
