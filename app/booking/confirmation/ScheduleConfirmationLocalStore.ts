import { makeAutoObservable } from "mobx";
import { ANIMATION_SLOWER } from "app/core/constants";
import type { Person } from "app/core/entities/account";
import type { Contract } from "app/core/entities/search";
import { animateNextLayout } from "app/platform/layoutAnimation";

/** What the patient may still change about the visit before it is booked. */
export class ScheduleConfirmationLocalStore {
  currentPayer?: Contract;
  changePhoneVisibility = false;
  /** While something has to be found out before the visit can be booked. */
  isChecking = false;

  constructor(
    readonly availablePayers: Contract[] = [],
    private readonly isByPhone = false,
    /** Of this visit only; the account keeps its own. */
    public temporaryPhone = "",
  ) {
    [this.currentPayer] = availablePayers;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Only who is known can lack a number: a guest gives one with the account. */
  isPhoneMissing(patient?: Person | null) {
    return this.isByPhone && Boolean(patient) && !(this.temporaryPhone || patient?.phone);
  }

  get showPrice() {
    return Boolean(this.currentPayer?.price);
  }

  setCurrentPayer(payer: Contract) {
    animateNextLayout();
    this.currentPayer = payer;
  }

  setTemporaryPhone(phone = "") {
    this.temporaryPhone = phone;
  }

  setChangePhoneVisibility(value: boolean) {
    animateNextLayout(ANIMATION_SLOWER);
    this.changePhoneVisibility = value;
  }

  setChecking(value: boolean) {
    this.isChecking = value;
  }
}
