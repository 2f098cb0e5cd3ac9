import { makeAutoObservable } from "mobx";
import type { DermaAnalysisEligibility } from "app/core/entities/document";
import { LatestCall } from "app/core/LatestCall";
import type { RootStore } from "app/RootStore";

/** Whether the chosen account may send a photo now. */
export class EligibilityLocalStore {
  eligibility?: DermaAnalysisEligibility = undefined;
  private readonly call = new LatestCall();

  constructor(private readonly stores: Pick<RootStore["stores"], "authStore" | "myDocumentsStore">) {
    makeAutoObservable<this, "stores" | "call">(this, { stores: false, call: false }, { autoBind: true, deep: false });
  }

  get isLoading() {
    return this.call.isLoading;
  }

  get hasFailed() {
    return this.call.error !== undefined;
  }

  /** What is known of the account before stays until there is an answer. */
  async check() {
    const { authStore, myDocumentsStore } = this.stores;
    const userId = authStore.currentAccount?.id;
    if (userId === undefined) return;
    await this.call.run(
      async () => {
        const answer = await myDocumentsStore.checkDermaAnalysisEligibility(userId);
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
