import { makeAutoObservable } from "mobx";
import { translate } from "app/core/translate";
import { InternalReferralType } from "app/records/referrals/referralsApi";

export const myReferralsTypes = [
  { label: "skierowania", value: "referral" },
  { label: "e-skierowania", value: "eReferral" },
] as const;

export const internalReferralTypes = [
  { id: 1, value: 1, label: translate("referrals.scheduledReferrals"), type: InternalReferralType.APPOINTABLE },
  { id: 2, value: 2, label: translate("referrals.completedReferrals"), type: InternalReferralType.USED },
];

/** Which of the patient's referrals are listed. */
export class ReferralsLocalStore {
  typeIndex = 0;
  selectedArchivalType = internalReferralTypes[0];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isExternal() {
    return myReferralsTypes[this.typeIndex].value === "eReferral";
  }

  private get areUsed() {
    return !this.isExternal && this.selectedArchivalType.type === InternalReferralType.USED;
  }

  get emptyTx() {
    return this.areUsed ? "referrals.noUsedAppointments" : "referrals.noAppointmentsToSchedule";
  }

  /** None above used referrals, with which nothing is left to be done. */
  get hintTx() {
    if (this.isExternal) return "referrals.eReferralHint";
    return this.areUsed ? undefined : "referrals.referralHint";
  }

  setTypeIndex(index: number) {
    this.typeIndex = index;
  }

  setSelectedArchivalType(type: (typeof internalReferralTypes)[number]) {
    this.selectedArchivalType = type;
  }
}
