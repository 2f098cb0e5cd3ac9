import { Loadings } from "app/core/enums";
import { navigationRef, watchLeaving } from "app/core/navigation/navigationService";
import { SessionPart } from "app/session/parts/SessionPart";

/** Whether the patient still waits where they were when they set it going. */
export type IsAwaited = () => boolean;

/**
 * From the first step of a registration to every kind of sign-in, one thing is under way at a time, and its answer counts
 * for whoever still waits for it. Nobody who has gone elsewhere, corrected something or begun anew is led on, let in or
 * told off by what they had asked before.
 */
export class WayIn extends SessionPart {
  #giveUp?: () => void;

  /** Covers the app meanwhile. Gives nothing, and at once, to whoever no longer waits. */
  async follow<Result>(step: (isAwaited: IsAwaited) => Promise<Result>): Promise<Result | undefined> {
    const { appStore } = this.rootStore.stores;
    this.giveUp();
    const hasLeft = watchLeaving();
    const left = new Promise<undefined>((resolve) => {
      this.#giveUp = () => resolve(undefined);
    });
    const current = this.#giveUp;
    const isAwaited = () => this.#giveUp === current && !hasLeft();
    const stopWatching = navigationRef.addListener("state", () => {
      if (this.#giveUp === current && hasLeft()) this.giveUp();
    });
    appStore.setLoading(true, Loadings.APP);
    try {
      const result = await Promise.race([step(isAwaited), left]);
      return isAwaited() ? result : undefined;
    } finally {
      stopWatching();
      if (this.#giveUp === current) this.giveUp();
    }
  }

  giveUp() {
    if (!this.#giveUp) return;
    this.#giveUp();
    this.#giveUp = undefined;
    this.rootStore.stores.appStore.setLoading(false, Loadings.APP);
  }
}
