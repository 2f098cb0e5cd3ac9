import { makeAutoObservable } from "mobx";
import { consoleDev } from "app/core/helpers/consoleDev";
import { LatestCall } from "app/core/LatestCall";

/** What an empty list means: it is on its way, there is nothing, or nobody knows. */
export type LoadState = "loading" | "ready" | "failed";

/**
 * What comes whole in one answer. It outlasts a refresh that fails, and a silent refresh is seen only by what it
 * brings.
 */
export class LoadedValue<Value> {
  value: Value;
  private hasAnswer = false;
  /** Somebody waits for it. */
  isLoading = false;
  /** Why the last load failed. */
  error: unknown = undefined;
  private readonly call = new LatestCall();

  constructor(
    private readonly first: Value,
    private readonly fetch: () => Promise<{ data: Value }>,
  ) {
    this.value = first;
    makeAutoObservable<this, "first" | "fetch" | "call">(
      this,
      { first: false, fetch: false, call: false },
      { autoBind: true, deep: false },
    );
  }

  /** What has come once stays. */
  get state(): LoadState {
    if (this.hasAnswer) return "ready";
    return this.isLoading || this.error === undefined ? "loading" : "failed";
  }

  async load(isSilent = false) {
    if (!isSilent) this.isLoading = true;
    return this.call.run(
      this.fetch,
      ({ data }) => {
        this.value = data;
        this.hasAnswer = true;
        this.isLoading = false;
        this.error = undefined;
      },
      (error) => {
        this.isLoading = false;
        this.error = error;
        consoleDev("Load", error);
      },
    );
  }

  reset() {
    this.call.reset();
    this.value = this.first;
    this.hasAnswer = false;
    this.isLoading = false;
    this.error = undefined;
  }
}
