import { isComputedProp, isObservableProp, runInAction } from "mobx";
import type { Loadings } from "app/core/enums";
import { deepCopy } from "app/core/helpers/deepCopy";
import { toGenerator } from "app/core/helpers/toGenerator";
import type { RootStore } from "app/RootStore";

export type OnFailure = (error?: unknown) => void;

export type RequestOptions = {
  /** Names the operation in the developer log. */
  log?: string;
  loading?: Loadings;
  showAlert?: boolean;
  onFailure?: OnFailure;
};

export class BaseStore {
  readonly rootStore: RootStore;
  private _superInitialState?: Record<string, unknown>;

  constructor(rootStore: RootStore) {
    this.rootStore = rootStore;
  }

  /** Remembers the observable fields as they are now, for `reset`. The last step of a constructor. */
  protected setInitialState() {
    this._superInitialState = deepCopy(this.dataFields());
  }

  reset() {
    if (!this._superInitialState) return;
    // A fresh copy each time: what a screen changes after one logout must not reach the next.
    const state = deepCopy(this._superInitialState);
    runInAction(() => Object.assign(this, state));
  }

  /** What every load repeats: flag on, call, flag off, and the common failure path. Gives nothing after a failure. */
  protected *request<Answer>(
    call: Promise<Answer>,
    { log, loading, showAlert, onFailure }: RequestOptions = {},
  ): Generator<unknown, Answer | undefined, unknown> {
    const { appStore } = this.rootStore.stores;
    if (loading) appStore.setLoading(true, loading);
    try {
      const answer = yield* toGenerator(call);
      if (loading) appStore.setLoading(false, loading);
      return answer;
    } catch (error) {
      appStore.errorHandler(error, onFailure, { log, loading, showAlert });
      return undefined;
    }
  }

  private dataFields(): Record<string, unknown> {
    const names = Object.keys(this).filter((name) => isObservableProp(this, name) && !isComputedProp(this, name));
    return Object.fromEntries(names.map((name) => [name, this[name as keyof this]]));
  }
}
