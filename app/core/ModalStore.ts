/*
 * Each opening method stores what a modal draws and raises its flag; closing an alert lowers the
 * flag but keeps the content. Alerts all pass through `openAlert`, which gives a button without
 * its own `onPress` the one that closes. Buttons that lead on mostly use `hideThen`, which closes
 * before it goes further. Notices run apart from this, on a timer and a promise that `hideNotice`
 * settles.
 */
import { type AlertModalConfig, FormattedTextVariant, type NewAlert } from "app/core/AlertModalConfig";
import { BaseStore } from "app/core/BaseStore";
import { SOMETHING_WENT_WRONG } from "app/core/constants";
import type { Booking, CancelBookingModalData } from "app/core/entities/booking";
import type { DrugReorderModalData } from "app/core/entities/prescription";
import { whileHere } from "app/core/helpers/whileHere";
import { navigate } from "app/core/navigation/navigationService";
import { type TxKey, translate } from "app/core/translate";
import { isIOS } from "app/platform/flags";

const NOTICE_DURATION = 1500;

export type ProgressModalData = { size: number; type: "document" | "myDocument" };

type Notice = {
  tx?: TxKey;
  text?: string;
  /** A tap ends it before its time. */
  isClosable?: boolean;
};

/** What a letter takes slow readers, in milliseconds. */
const READING_TIME = 50;

/** Holds what the app-wide modals show. There is one alert at a time: a new one replaces the old one at once. */
export class ModalStore extends BaseStore {
  isVisibleModal = false;
  isVisibleCancelBookingModal = false;
  /**
   * The explicit `undefined` makes sure that the field exists on the instance when `build` gathers
   * what to observe.
   */
  alertModal?: AlertModalConfig = undefined;
  cancelBookingModal?: CancelBookingModalData = undefined;
  progressModal?: ProgressModalData = undefined;
  drugReorderModal?: DrugReorderModalData = undefined;
  isVisibleProgressModal = false;
  isVisibleDrugReorderModal = false;
  selectedBooking?: Booking = undefined;
  notice?: Notice = undefined;
  isVisibleNotice = false;
  /**
   * Ends the latest notice. Being `#private`, it is neither observed nor reset, so a notice that a
   * reset takes off the screen still has its promise resolved by its timer.
   */
  #endNotice?: () => void;

  reset() {
    // Read before `super.reset()`, which puts the flag and the alert back to their first values.
    // An alert that is already hidden doesn't come back, though its content is still held.
    const alert = this.isVisibleModal && this.alertModal?.outlastsSession ? this.alertModal : undefined;
    super.reset();
    // The buttons keep the handlers they had, as `openAlert` lets a button's own `onPress` win.
    if (alert) this.openAlert(alert);
  }

  setVisibleModal(value: boolean) {
    this.isVisibleModal = value;
  }

  setVisibleCancelBookingModal(value: boolean) {
    this.isVisibleCancelBookingModal = value;
  }

  setVisibleProgressModal(value: boolean) {
    this.isVisibleProgressModal = value;
  }

  setVisibleDrugReorderModal(value: boolean) {
    this.isVisibleDrugReorderModal = value;
  }

  /**
   * Says for a moment, or for as long as it takes to read, that something is done, in place of the screen. What comes
   * next can wait until it has gone.
   */
  showNotice(notice: Notice, leastDuration = NOTICE_DURATION) {
    // Without this, the timer of an earlier notice would end the new one too soon, and the earlier
    // promise would never resolve.
    this.hideNotice();
    const words = notice.text ?? translate(notice.tx);
    // At 50 ms a letter, 20 letters come to 1000 ms and are raised to the default 1500, while 60
    // letters get 3000.
    const duration = Math.max(leastDuration, words.length * READING_TIME);
    this.notice = notice;
    this.isVisibleNotice = true;
    const end = new Promise<void>((resolve) => {
      // The method can be passed bare because `build` has bound it.
      const timer = setTimeout(this.hideNotice, duration);
      this.#endNotice = () => {
        clearTimeout(timer);
        resolve();
      };
    });
    return whileHere(end);
  }

  hideNotice() {
    this.isVisibleNotice = false;
    // Stays set once the notice has ended. Calling it again is harmless: the timer is already
    // cleared or spent, and a promise resolves only once.
    this.#endNotice?.();
  }

  openAlert({ buttons, ...config }: NewAlert) {
    this.isVisibleModal = true;
    // The default stands before the spread, so a button's own `onPress` replaces it and must then
    // close the alert itself. A key that is present but `undefined` would replace it too.
    this.alertModal = { ...config, buttons: buttons?.map((button) => ({ onPress: this.hide, ...button })) };
  }

  openCancelBooking(data: CancelBookingModalData) {
    this.isVisibleCancelBookingModal = true;
    this.cancelBookingModal = data;
  }

  openProgress(data: ProgressModalData) {
    this.isVisibleProgressModal = true;
    this.progressModal = data;
  }

  openDrugReorderModal(data: DrugReorderModalData) {
    this.isVisibleDrugReorderModal = true;
    this.drugReorderModal = data;
  }

  /**
   * This and the other arrow fields hold functions, so `build` leaves them out of its annotations.
   * The arrow binds `this`, and the state changes inside bound actions such as `openAlert` and
   * `setVisibleModal`.
   */
  openCantOrderDrugModal = (canFillDeclaration: boolean, accountId: number | undefined) => {
    const fillDeclaration = {
      title: translate("prescription.fillDeclaration"),
      onPress: () => {
        navigate("DeclarationNavigator", { screen: "Management", accountId });
        // Needed here, as this button's own `onPress` has taken the place of the closing default.
        this.hide();
      },
    };
    this.openAlert({
      onlyTitle: true,
      title: translate("prescription.orderPrescriptionCondition"),
      buttonsVertical: true,
      buttons: [
        ...(canFillDeclaration ? [fillDeclaration] : []),
        { title: translate("prescription.buyPackage") },
        { title: translate("common.understand"), preset: "border" },
      ],
    });
  };

  onlyAvailableForFullLevelAccount = () => {
    this.openAlert({
      onlyTitle: true,
      title: translate("prescription.onlyAvailableForFullLevelAccount"),
      buttonsVertical: true,
      buttons: [
        {
          title: translate("accountValidation.validateAccount"),
          onPress: () => this.hideThen(() => navigate("SettingsAccountValidation")),
        },
        { title: translate("common.ok"), preset: "border" },
      ],
    });
  };

  /** Tells the patient of a failure, and what to do about it. */
  openFailureModal = (description: string, onTryAgain?: () => unknown, extras?: Partial<NewAlert>) => {
    // Shown only if `onTryAgain` is given: then there are two buttons, one above the other,
    // otherwise a single one that closes. `extras` are spread last, so they can replace any of the
    // settings, the buttons included.
    const tryAgain = { title: translate("alerts.tryAgain"), onPress: () => this.hideThen(onTryAgain) };
    this.openAlert({
      isFailure: true,
      title: translate("error.somethingWentWrong"),
      description,
      buttonsVertical: onTryAgain !== undefined,
      buttons: onTryAgain
        ? [tryAgain, { title: translate("common.ok"), preset: "border" }]
        : [{ title: translate("common.ok") }],
      ...extras,
    });
  };

  openUnknownErrorModal = () => this.openFailureModal(translate("alerts.tryAgainLater"));

  /** For a change that hasn't come about. The backend may have told why. */
  explainRefusal = (message?: string) => {
    // An empty message counts as none and leads to the general alert.
    if (message) this.handleErrorMessage(message);
    else this.openUnknownErrorModal();
  };

  openPeselOrDocumentIsUsedModal = () => {
    this.openAlert({
      title: translate("error.peselOrDocumentIsUsed"),
      description: translate("error.contactSupport"),
      buttons: [{ title: translate("common.ok") }],
    });
  };

  openSimpleInfoModal = (titleTx: TxKey, buttonTx: TxKey = "alerts.ok") => {
    this.openAlert({
      onlyTitle: true,
      title: translate(titleTx),
      buttons: [{ title: translate(buttonTx) }],
    });
  };

  openNumberModal = (titleTx: TxKey, noCloseButton = false, followUp?: () => void) => {
    this.openAlert({
      onlyTitle: true,
      titleWithNumber: true,
      title: translate(titleTx),
      noCloseButton,
      buttons: [{ title: translate("alerts.ok"), onPress: () => this.hideThen(followUp) }],
    });
  };

  subaccountLevelValidationModal = (startValidation: () => void) => {
    this.openAlert({
      title: translate("settings.identityVerificationRequired"),
      description: translate("settings.verificationMethods"),
      noCloseButton: true,
      buttonsVertical: true,
      buttons: [
        {
          title: translate("accountValidation.validateAccount"),
          // `startValidation` must not open an alert of its own at once: `hide` runs after it and
          // would close that one.
          onPress: () => {
            startValidation();
            this.hide();
          },
        },
        { title: translate("common.back"), preset: "border" },
      ],
    });
  };

  /** The stored sign-in is no longer accepted: the only way on is the sign-in form, without PIN and biometrics. */
  openUnauthorizedModal = () => {
    const { authStore } = this.rootStore.stores;
    const signInAgain = async () => {
      // Forgetting starts before the sign-out but is awaited after it, so the session ends without
      // waiting. The sign-in form opens only when both are done, and so can't offer a PIN that is
      // about to vanish.
      const forgetting = authStore.shortcuts.forget();
      authStore.logout();
      await forgetting;
      this.hide();
      // biome-ignore lint/plugin: the alert has let nobody go elsewhere
      navigate("Login");
    };
    this.openAlert({
      onlyTitle: true,
      title: translate("error.unauthorized"),
      noCloseButton: true,
      backdropCloseDisabled: true,
      buttons: [{ title: translate("alerts.ok"), onPress: signInAgain }],
    });
  };

  /** For a message that the patient must see, most often the server's own. */
  handleErrorMessage = (title?: string | null) => {
    // `||` also catches an empty title, which `??` would let through as an alert without words.
    this.openAlert({
      isFailure: true,
      onlyTitle: true,
      title: title || SOMETHING_WENT_WRONG,
      buttons: [{ title: translate("alerts.ok") }],
    });
  };

  onRejectedOrthopedicMedicalAssistance = (afterReading: () => void) => {
    const reject = "myPackage.medicalAssistance.orthopedic.survey.reject";
    this.openAlert({
      title: translate(`${reject}.greeting`),
      headerDescription: translate(`${reject}.rejectionReason`),
      descriptionList: [
        translate(`${reject}.byPhone`),
        translate(`${reject}.inPerson`),
        translate(`${reject}.throughApp`),
      ],
      formattedTextVariant: FormattedTextVariant.BulletListText,
      buttons: [{ title: translate(`${reject}.understand`), onPress: () => this.hideThen(afterReading) }],
    });
  };

  noBiometricEnrolledModal = (followUp?: () => void) => {
    this.openAlert({
      title: translate(isIOS ? "auth.noFaceIdTitle" : "auth.noBiometricTitle"),
      description: translate(isIOS ? "auth.noFaceIdMessage" : "auth.noBiometricMessage"),
      noCloseButton: true,
      buttons: [{ title: translate("common.ok"), onPress: () => this.hideThen(followUp) }],
    });
  };

  /**
   * An arrow, so that `openAlert` can hand it to buttons as it is.
   */
  private hide = () => this.setVisibleModal(false);

  /** For a button that leads on. The alert goes first, as what follows may open the next one. */
  hideThen = (next?: () => unknown) => {
    this.hide();
    // Passes on what the next step returns, so that whoever calls the button's handler can await a
    // promise from it. Without a next step the alert just closes.
    return next?.();
  };
}
