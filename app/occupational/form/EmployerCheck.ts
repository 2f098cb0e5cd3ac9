import { makeAutoObservable } from "mobx";
import type { ChangeOutcome } from "app/api/results";
import { Loadings } from "app/core/enums";
import { NIP_LENGTH } from "app/core/helpers/nip";
import { LatestCall } from "app/core/LatestCall";
import { occupationalReferralApi } from "app/occupational/occupationalReferralApi";
import type { RootStore } from "app/RootStore";

type Stores = Pick<RootStore["stores"], "appStore" | "modalStore">;

/** Whose the tax number in the field is. Only the answer for that very number counts. */
export class EmployerCheck {
  private nip = "";
  /** While another number is being looked up, this stands. */
  private outcome?: ChangeOutcome<{ name?: string }> = undefined;
  private readonly call = new LatestCall();

  constructor(private readonly stores: Stores) {
    makeAutoObservable<this, "stores" | "call">(this, { stores: false, call: false }, { autoBind: true, deep: false });
  }

  /** None without a confirmed number. */
  get companyName() {
    return this.outcome?.kind === "done" ? (this.outcome.data.name ?? "") : undefined;
  }

  /** The server's own words. */
  get refusal() {
    return this.outcome?.kind === "refused" ? this.outcome.message : undefined;
  }

  get hasFailed() {
    return this.outcome?.kind === "unknown";
  }

  /** All digits are there, and nobody has confirmed them yet. */
  get isDue() {
    return this.nip.length === NIP_LENGTH && (this.companyName === undefined || this.call.isLoading);
  }

  follow(nip: string) {
    this.nip = nip;
    if (nip.length === NIP_LENGTH) return this.ask();
    this.outcome = undefined;
    this.stop();
  }

  /** Nobody waits for the answer any more. */
  stop() {
    this.call.reset();
    this.showWork();
  }

  async ask() {
    const work = this.call.run(() => occupationalReferralApi.validateEmployerByNip(this.nip), this.take);
    this.showWork();
    await work;
    this.showWork();
  }

  private take(outcome: NonNullable<typeof this.outcome>) {
    this.outcome = outcome;
    if (outcome.kind === "refused") this.stores.modalStore.handleErrorMessage(outcome.message);
  }

  private showWork() {
    this.stores.appStore.setLoading(this.call.isLoading, Loadings.APP);
  }
}
