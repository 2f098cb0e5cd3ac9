import { makeAutoObservable } from "mobx";
import { consoleDev } from "app/core/helpers/consoleDev";
import { LatestCall } from "app/core/LatestCall";

/**
 * What comes whole in one answer. It outlasts a refresh that fails, and a silent refresh is seen only by what it
 * brings.
 */
export class LoadedValue<Value> {
  value: Value;
  /** There has been an answer: an empty list means that there is nothing. */
  isReady = false;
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

  /** There is nothing to show, and nobody knows whether there should be. */
  get hasFailed() {
    return !this.isReady && !this.isLoading && this.error !== undefined;
  }

  async load(isSilent = false) {
    if (!isSilent) this.isLoading = true;
    return this.call.run(
      this.fetch,
      ({ data }) => {
        this.value = data;
        this.isReady = true;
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
    this.isReady = false;
    this.isLoading = false;
    this.error = undefined;
  }
}
