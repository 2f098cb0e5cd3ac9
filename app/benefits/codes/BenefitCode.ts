import { makeAutoObservable } from "mobx";
import {
  type CodeRequest,
  type MedicalAssistanceCode,
  medicalAssistanceApi,
} from "app/benefits/codes/medicalAssistanceApi";
import { LatestCall } from "app/core/LatestCall";
import type { ModalStore } from "app/core/ModalStore";

const UNAUTHENTICATED_MESSAGE = "Unauthenticated.";

type CodeAnswer = Awaited<ReturnType<typeof medicalAssistanceApi.generateCodeForMedicalAssistance>>;

/** The session has ended, which the patient is told elsewhere. */
const needsNoWords = ({ problem, data }: CodeAnswer) =>
  problem === "unauthorized" || data?.message === UNAUTHENTICATED_MESSAGE;

/** The code with which one account uses a benefit. */
export class BenefitCode {
  code: Partial<MedicalAssistanceCode> | null = null;
  /** Whether the account has had a valid code from before. Not known until `find` has had its answer. */
  isHeld?: boolean = undefined;
  private readonly call = new LatestCall();

  constructor(
    private readonly benefit: Pick<CodeRequest, "type" | "discount">,
    private readonly modalStore: ModalStore,
  ) {
    makeAutoObservable<this, "benefit" | "modalStore" | "call">(
      this,
      { benefit: false, modalStore: false, call: false },
      { autoBind: true, deep: false },
    );
  }

  get isLoading() {
    return this.call.isLoading;
  }

  /** Begins anew with this account. A code that it has from before is there without a press. */
  async find(userId?: number) {
    this.reset();
    await this.call.run(
      async () => {
        const { ok, data } = await medicalAssistanceApi.checkMedicalAssistanceCode({ ...this.benefit, userId });
        return ok && data?.hasValidCode === true ? this.request(userId) : undefined;
      },
      (answer) => {
        this.isHeld = answer !== undefined;
        if (answer) this.take(answer);
      },
    );
  }

  async order(userId?: number) {
    await this.call.run(() => this.request(userId), this.take);
  }

  reset() {
    this.call.reset();
    this.code = null;
    this.isHeld = undefined;
  }

  private request(userId?: number) {
    return medicalAssistanceApi.generateCodeForMedicalAssistance({ ...this.benefit, userId });
  }

  private take(answer: CodeAnswer) {
    if (answer.ok && answer.data?.code) this.code = answer.data;
    else if (!needsNoWords(answer)) this.modalStore.explainRefusal(answer.data?.message);
  }
}
