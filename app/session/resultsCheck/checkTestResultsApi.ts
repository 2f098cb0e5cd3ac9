import { apiNoAuth } from "app/api/apiNoAuth";
import { asIs, raw } from "app/api/calls";

export type Sample = { pesel: string; sampleNo: string };

/** Never the results themselves, only where they can be seen. */
export type CheckTestResultsAnswer = {
  /** Its message is shown first. */
  modal: boolean;
  modalMessage: string;
  redirect: boolean;
  /** Empty when there is nowhere to go. */
  redirectUrlButton: string;
};

export const checkTestResultsApi = {
  checkTestResults: (sample: Sample) =>
    raw.post(apiNoAuth.mainClient, "/CheckTestResults", sample, asIs<CheckTestResultsAnswer>),
};
