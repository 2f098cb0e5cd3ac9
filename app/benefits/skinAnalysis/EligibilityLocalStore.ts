import { makeAutoObservable } from "mobx";
import type { DermaAnalysisEligibility } from "app/core/entities/document";
import { LatestCall } from "app/core/LatestCall";
import type { RootStore } from "app/RootStore";

/** Whether an account may send a photo now. */
export class EligibilityLocalStore {
  eligibility?: DermaAnalysisEligibility = undefined;
  private readonly call = new LatestCall();

  constructor(private readonly stores: Pick<RootStore["stores"], "myDocumentsStore">) {
    makeAutoObservable<this, "stores" | "call">(this, { stores: false, call: false }, { autoBind: true, deep: false });
  }

  get isLoading() {
    return this.call.isLoading;
  }

  get hasFailed() {
    return this.call.error !== undefined;
  }

  /** What is known of the account before stays until there is an answer. */
  async check(userId: number) {
    await this.call.run(
      async () => {
        const answer = await this.stores.myDocumentsStore.checkDermaAnalysisEligibility(userId);
        if (typeof answer?.isEligible !== "boolean") throw new Error("Not known");
        return answer;
      },
      (answer) => {
        this.eligibility = answer;
      },
      () => {
        this.eligibility = undefined;
      },
    );
  }
}
