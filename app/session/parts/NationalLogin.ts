import { DATA_STATUS } from "app/api/results";
import { trackEvent } from "app/core/analytics";
import type { UserRecord } from "app/core/entities/account";
import { Level } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { SessionPart } from "app/session/parts/SessionPart";
import type { RegistrationData } from "app/session/userApi";
import { wkProxyApi } from "app/session/wkProxyApi";

type SetStatus = (status: DATA_STATUS) => void;
type OnSuccess = () => void;

/** What follows once the national login node has confirmed who the patient is. */
export class NationalLogin extends SessionPart {
  async verifyWkLogin(samlRequestId: string, setStatus: SetStatus) {
    try {
      const { data } = await wkProxyApi.verifySuccessfulLogin(samlRequestId);
      const onSuccess = () => {
        setStatus(DATA_STATUS.FULFILLED);
        trackEvent("wk_login_success");
      };
      const start = this.session.signIn.startSession(data, data.email, onSuccess);
      if (!(await start)) throw new Error("bad-data");
    } catch (error) {
      consoleDev("Verify national login", error);
      trackEvent("wk_login_failure");
      setStatus(DATA_STATUS.REJECTED);
    }
  }

  async accountWkVerification(
    samlRequestId: string,
    setStatus: SetStatus,
    onSuccess?: OnSuccess,
    data: RegistrationData = this.session.registration.registrationData,
  ) {
    try {
      const answer = await wkProxyApi.accountWkVerification(samlRequestId, data);
      const id = answer.data?.results?.id;
      if (!id) throw new Error("rejected");
      await this.session.shortcuts.forget();
      trackEvent("wk_registration_confirm_success");
      this.session.setRegisterUserId(id);
      setStatus(DATA_STATUS.FULFILLED);
      onSuccess?.();
    } catch (error) {
      consoleDev("Create account through the national login", error);
      trackEvent("wk_registration_confirm_failure");
      setStatus(DATA_STATUS.REJECTED);
    }
  }

  async verifyWkAccountExtension(setStatus: SetStatus, onSuccess?: OnSuccess) {
    const { allUsers, currentUser, user } = this.session;
    // A parent with a full account has come for a child's. Theirs being full must not pass for a success.
    const account = [user, currentUser ?? user, ...allUsers].find((one) => one?.level !== Level.FULL);
    const { firstName, lastName, pesel } = account ?? {};
    try {
      if (account !== undefined) {
        if (!firstName || !lastName || !pesel) throw new Error("bad-data");
        const { kind } = await wkProxyApi.verifyWkAccountExtension(firstName, lastName, pesel);
        if (kind !== "done" && !(await this.#isFullByNow(account))) throw new Error(kind);
      }
      trackEvent("wk_account_extension_success");
      setStatus(DATA_STATUS.FULFILLED);
      onSuccess?.();
    } catch (error) {
      consoleDev("Extend account through the national login", error);
      trackEvent("wk_account_extension_failure");
      setStatus(DATA_STATUS.REJECTED);
    }
  }

  /** An account may have been extended although the answer got lost. */
  async #isFullByNow(account: UserRecord | null) {
    await this.session.profile.readAgain();
    return this.session.allUsers.some(({ id, level }) => id === account?.id && level === Level.FULL);
  }
}
