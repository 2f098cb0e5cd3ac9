import { makeAutoObservable, runInAction } from "mobx";

/** What became of a call. An overtaken one has changed nothing and has nothing to report. */
export type Outcome = "done" | "failed" | "overtaken";

/** Calls of one kind, of which only the newest counts: what an older one brings is dropped, however late it comes. */
export class LatestCall {
  isLoading = false;
  /** Why the newest call failed. */
  error: unknown = undefined;
  private newest?: object = undefined;

  constructor() {
    makeAutoObservable<this, "newest">(this, { newest: false }, { autoBind: true, deep: false });
  }

  /** `take` and `fail` run at the very moment at which the loading ends, so that nothing is drawn in between. */
  async run<Answer>(
    ask: () => Promise<Answer>,
    take: (answer: Answer) => void,
    fail?: (error: unknown) => void,
  ): Promise<Outcome> {
    const call = {};
    this.newest = call;
    this.isLoading = true;
    this.error = undefined;
    const finish = (outcome: Outcome, change: () => void) =>
      runInAction(() => {
        if (this.newest !== call) return "overtaken";
        this.isLoading = false;
        change();
        return outcome;
      });

    let answer: Answer;
    try {
      answer = await ask();
    } catch (error) {
      return finish("failed", () => {
        this.error = error;
        fail?.(error);
      });
    }
    return finish("done", () => take(answer));
  }

  /** Forgets the question: a call that is still running has no effect any more. */
  reset() {
    this.newest = undefined;
    this.isLoading = false;
    this.error = undefined;
  }
}
