import { BaseStore } from "app/core/BaseStore";
import type { AuthStore } from "app/session/AuthStore";

/** One topic of what can be done about the session. The session store holds the state that all of them share. */
export class SessionPart extends BaseStore {
  protected get session(): AuthStore {
    return this.rootStore.stores.authStore;
  }

  /** For what a person has asked for. The answer tells whether somebody else has signed in meanwhile. */
  protected watchPerson() {
    const { lastUserId } = this.session;
    return () => this.session.token !== "" && this.session.lastUserId !== lastUserId;
  }

  protected showMessage(message?: string | null) {
    this.rootStore.stores.modalStore.handleErrorMessage(message);
  }
}
