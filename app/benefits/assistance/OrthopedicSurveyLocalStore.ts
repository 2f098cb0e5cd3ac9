import { makeAutoObservable } from "mobx";
import type { ValueOf } from "app/core/enums";

export const SelectedInjuryTimeType = {
  UpTo3Days: "upTo3Days",
  From3To10Days: "3To10Days",
  Above11Days: "above11Days",
} as const;
export type SelectedInjuryTimeType = ValueOf<typeof SelectedInjuryTimeType>;

/** What lets a patient go to the orthopaedic duty. A "no" is no answer: it ends the survey. */
export class OrthopedicSurveyLocalStore {
  isInjured = false;
  selectedInjuryTime: SelectedInjuryTimeType | null = null;
  isInPain = false;
  isPassed = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The order of the questions doesn't matter. */
  answer(answers: Partial<Pick<this, "isInjured" | "selectedInjuryTime" | "isInPain">>) {
    Object.assign(this, answers);
    if (!this.isInjured || !this.selectedInjuryTime || !this.isInPain) return;
    Object.assign(this, { isInjured: false, selectedInjuryTime: null, isInPain: false, isPassed: true });
  }

  /** For another code. Answers of a survey that isn't over stay. */
  startAgain() {
    this.isPassed = false;
  }
}
