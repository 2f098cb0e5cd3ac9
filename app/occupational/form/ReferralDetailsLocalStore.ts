import { makeAutoObservable } from "mobx";
import type { ExaminationType } from "app/core/entities/occupational";
import type { YesNo } from "app/occupational/form/YesNoRadioGroup";

/** A chain of questions: whoever answers one anew answers all after it again. */
export class ReferralDetailsLocalStore {
  hasSanitaryReferral: YesNo | null = null;
  hasStoolTestResults: YesNo | null = null;
  examinationTypeOption: ExaminationType | null = null;
  referralIssueDate = "";
  calendarModalVisibility = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isTypeAsked() {
    return this.hasStoolTestResults === "yes" || this.hasSanitaryReferral === "no";
  }

  /** Such a referral is taken by phone. */
  get isForCallCenter() {
    return this.examinationTypeOption === "CheckUp" || this.hasStoolTestResults === "no";
  }

  get isDateAsked() {
    return this.examinationTypeOption !== null && !this.isForCallCenter;
  }

  setHasSanitaryReferral(value: YesNo) {
    this.hasSanitaryReferral = value;
    this.hasStoolTestResults = null;
    this.examinationTypeOption = null;
    this.referralIssueDate = "";
  }

  setHasStoolTestResults(value: YesNo) {
    this.hasStoolTestResults = value;
    this.examinationTypeOption = null;
    this.referralIssueDate = "";
  }

  setExaminationTypeOption(value: ExaminationType) {
    this.examinationTypeOption = value;
    this.referralIssueDate = "";
  }

  /** As "yyyy-MM-dd". */
  setReferralIssueDate(day: string) {
    this.referralIssueDate = day;
  }

  toggleCalendarModalVisibility() {
    this.calendarModalVisibility = !this.calendarModalVisibility;
  }
}
