import type { ChangeOutcome } from "app/api/results";
import { trackEvent } from "app/core/analytics";
import type { UserRecord } from "app/core/entities/account";
import type { LoginResponse } from "app/session/LoginResponse";
import { SessionPart } from "app/session/parts/SessionPart";
import type { RegistrationData } from "app/session/userApi";
import { wkProxyApi } from "app/session/wkProxyApi";

/** What has come of a visit to the login node; nothing for whoever no longer waits for it. */
export type NodeAnswer = ChangeOutcome["kind"] | undefined;

const identityOf = ({ firstName, lastName, pesel }: UserRecord = {}) =>
  firstName && lastName && pesel ? ([firstName, lastName, pesel] as const) : undefined;

/** What follows once the national login node has confirmed who the patient is. */
export class NationalLogin extends SessionPart {
  /** The node's word counts only once, and what comes after it may have to be tried again. */
  #confirmed?: { samlRequestId: string; data: LoginResponse };

  async signIn(samlRequestId: string): Promise<NodeAnswer> {
    const kind = await this.session.wayIn.follow(async (isAwaited) => {
      if (this.#confirmed?.samlRequestId !== samlRequestId) {
        const outcome = await wkProxyApi.verifySuccessfulLogin(samlRequestId);
        if (outcome.kind !== "done") return outcome.kind;
        this.#confirmed = { samlRequestId, data: outcome.data };
      }
      const { data } = this.#confirmed;
      const onSuccess = () => trackEvent("wk_login_success");
      if (!(await this.session.signIn.startSession(data, data.email, isAwaited, onSuccess))) return "unknown";
      this.#confirmed = undefined;
      return "done";
    });
    if (kind && kind !== "done") trackEvent("wk_login_failure");
    return kind;
  }

  async createAccount(samlRequestId: string, data: RegistrationData): Promise<NodeAnswer> {
    const { registration } = this.session;
    const send = () => wkProxyApi.accountWkVerification(samlRequestId, data);
    const outcome = await registration.createAccount(send, data);
    if (outcome) trackEvent(`wk_registration_confirm_${outcome.kind === "done" ? "success" : "failure"}`);
    return outcome?.kind === "refused" && registration.unclearPesel === data.pesel ? "unknown" : outcome?.kind;
  }

  /** Nobody's account can be extended at the node without both names and a PESEL number, which only the profile tells. */
  canExtend(childId = this.session.user?.id) {
    return !this.session.areRightsKnown || identityOf(this.session.findUser(childId)) !== undefined;
  }

  /** The child's account, or the patient's own. */
  async extendAccount(childId?: number): Promise<NodeAnswer> {
    // Whom the node has confirmed stays so until it can be asked for what is to be extended.
    if (!(await this.session.profile.getMissingUserData())) return "unknown";
    const kind = this.session.isFull(false, childId) ? "done" : await this.#extend(childId);
    trackEvent(`wk_account_extension_${kind === "done" ? "success" : "failure"}`);
    return kind;
  }

  async #extend(id = this.session.user?.id) {
    const identity = identityOf(this.session.findUser(id));
    if (!identity) return "refused";
    const { kind } = await wkProxyApi.verifyWkAccountExtension(...identity);
    if (kind === "done") return kind;
    // It may have been extended although the answer got lost.
    await this.session.profile.readAgain();
    return this.session.isFull(false, id) ? "done" : kind;
  }
}
