import { isObservableProp, makeObservable, runInAction } from "mobx";
import type { Loadings } from "app/core/enums";
import { deepCopy } from "app/core/helpers/deepCopy";
import type { SharedRoot } from "app/RootStore";

export type RequestOptions = {
  /** Names the operation in the developer log. */
  log?: string;
  loading?: Loadings;
  showAlert?: boolean;
  onFailure?: (error?: unknown) => void;
};

/** Fields, getters and methods of the class and of its ancestors below `BaseStore`; no fields that hold functions. */
const memberNames = (store: BaseStore) => {
  const names = Object.keys(store).filter(
    (name) => name !== "rootStore" && typeof store[name as keyof BaseStore] !== "function",
  );
  for (let type = Object.getPrototypeOf(store); type !== BaseStore.prototype; type = Object.getPrototypeOf(type)) {
    names.push(...Object.getOwnPropertyNames(type).filter((name) => name !== "constructor"));
  }
  return [...new Set(names)];
};

/** A paged list or the like, which a store keeps for good and which holds its own state. */
const isPart = (member: unknown): member is { reset: () => void } =>
  typeof (member as { reset?: unknown } | undefined | null)?.reset === "function";

export class BaseStore<Root extends SharedRoot = SharedRoot> {
  readonly rootStore: Root;
  #initialState: Record<string, unknown> = {};

  constructor(rootStore: Root) {
    this.rootStore = rootStore;
  }

  /**
   * Whoever creates a store calls this next, as only then all its fields are there. Fields become observable, getters
   * computed and methods bound actions, the async ones up to their first `await`. A field is observed by reference:
   * replace lists and records, never change them inside. What isn't state is a `#private` field.
   */
  build() {
    const annotations = Object.fromEntries(memberNames(this).map((name) => [name, true as const]));
    makeObservable<object, string>(this, annotations, { autoBind: true, deep: false });
    this.#initialState = deepCopy(this.dataFields());
    this.onBuilt?.();
    return this;
  }

  /** For what needs the finished store, such as reading back what the device has kept of it. */
  protected onBuilt?(): void;

  reset() {
    // A fresh copy each time: what a screen changes after one logout must not reach the next.
    const state = deepCopy(this.#initialState);
    runInAction(() => {
      Object.assign(this, state);
      for (const member of Object.values(state)) if (isPart(member)) member.reset();
    });
  }

  /**
   * What every load repeats: flag on, call, flag off, and the common failure path. `take` runs at the very moment at
   * which the flag goes off, so that nothing is drawn in between. Gives nothing after a failure.
   */
  protected async request<Answer>(
    call: Promise<Answer>,
    { log, loading, showAlert, onFailure }: RequestOptions = {},
    take?: (answer: Answer) => void,
  ): Promise<Answer | undefined> {
    const { appStore } = this.rootStore.stores;
    if (loading) appStore.setLoading(true, loading);
    let answer: Answer;
    try {
      answer = await call;
    } catch (error) {
      appStore.errorHandler(error, onFailure, { log, loading, showAlert });
      return undefined;
    }
    runInAction(() => {
      if (loading) appStore.setLoading(false, loading);
      take?.(answer);
    });
    return answer;
  }

  /** The same for what never fails, such as a call that tells by its answer what has become of it. */
  async whileLoading<Result>(loading: Loadings, work: Promise<Result>) {
    const { appStore } = this.rootStore.stores;
    appStore.setLoading(true, loading);
    const result = await work;
    appStore.setLoading(false, loading);
    return result;
  }

  private dataFields(): Record<string, unknown> {
    const names = Object.keys(this).filter((name) => isObservableProp(this, name));
    return Object.fromEntries(names.map((name) => [name, this[name as keyof this]]));
  }
}
