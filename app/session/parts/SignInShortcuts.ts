import { runInAction } from "mobx";
import { consoleDev } from "app/core/helpers/consoleDev";
import { translate } from "app/core/translate";
import { confirmBiometrics, getBiometricSensor } from "app/platform/biometrics";
import { type BiometricOutcome, BiometryTypes } from "app/platform/biometryTypes";
import { hasPinEntry, readPinEntry, removePinEntry, savePinEntry } from "app/platform/keychain";
import { SessionPart } from "app/session/parts/SessionPart";

/** The PIN and the fingerprint that this device accepts in place of a password. */
export class SignInShortcuts extends SessionPart {
  #pinCheck?: Promise<void>;

  /** Asks for the finger or the face. The system itself says nothing once it takes neither. */
  async askForBiometrics() {
    const outcome = await confirmBiometrics(translate("auth.confirmBiometric"));
    if (outcome === "locked") {
      this.rootStore.stores.modalStore.openAlert({
        title: translate("auth.biometricsLockedTitle"),
        description: translate("auth.biometricsLockedMessage"),
        buttons: [{ title: translate("common.ok") }],
      });
    }
    return outcome;
  }

  /** Answers what has come of the question for the finger or the face. */
  async turnOnBiometric(): Promise<BiometricOutcome> {
    if (this.session.biometryType === BiometryTypes.TouchID) return "error";
    const outcome = await this.askForBiometrics();
    if (outcome === "success") this.session.setIsBiometricAllowed(true);
    return outcome;
  }

  async checkIfSensorAvailable() {
    try {
      const { available, biometryType } = await getBiometricSensor();
      runInAction(() => {
        this.session.setBiometryType(biometryType);
        this.session.setHasPhoneBiometricSupport(available);
      });
      await this.#pinCheck;
    } catch (error) {
      consoleDev("Check if sensor available", error);
    }
    this.session.setSignInShortcutsKnown();
  }

  /** Tells whether the device has kept it. */
  async savePin(pin: string) {
    const { lastLogin } = this.session;
    if (!pin || !lastLogin) return false;
    try {
      await savePinEntry(lastLogin, pin);
      this.session.setPinExists(true);
      return true;
    } catch (error) {
      consoleDev("Save the PIN", error);
      return false;
    }
  }

  /** Tells whether it is gone. */
  async removePin() {
    const { lastLogin } = this.session;
    if (!lastLogin) return true;
    this.session.setPinExists(false);
    try {
      await removePinEntry(lastLogin);
      return true;
    } catch (error) {
      consoleDev("Remove the PIN", error);
      return false;
    }
  }

  /** The patient's e-mail address may have changed. As somebody with another login they would lose their PIN. */
  async followLogin(login: string) {
    const { lastLogin } = this.session;
    if (login === lastLogin) return;
    const pin = lastLogin && (await readPinEntry(lastLogin));
    await this.removePin();
    this.session.setLastLogin(login);
    // Without one, what another person has left under the same address must go.
    await (pin ? this.savePin(pin) : this.removePin());
  }

  /** For a new account, or once the backend refuses the stored token: the next sign-in takes a password. */
  async forget() {
    this.session.setIsBiometricAllowed(false);
    await this.removePin();
  }

  checkIfPinExists(login: string) {
    const check = async () => {
      try {
        if (login) this.session.setPinExists(await hasPinEntry(login));
      } catch (error) {
        consoleDev("Check if PIN exists", error);
      }
    };
    this.#pinCheck = check();
    return this.#pinCheck;
  }
}
