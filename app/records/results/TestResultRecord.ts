import type { ValueOf } from "app/core/enums";

export const TestResultStatus = {
  CANCELED: "Canceled",
  DONE: "Done",
  NONE: "None",
  ORDERED: "Ordered",
} as const;
export type TestResultStatus = ValueOf<typeof TestResultStatus>;

export const TestResultParameterNorm = { HIGH: "High", LOW: "Low", NONE: "None" } as const;
export type TestResultParameterNorm = ValueOf<typeof TestResultParameterNorm>;

/** One measured value. */
export type TestResultParameter = {
  name: string;
  value: string | number;
  unit?: string;
  /** The range of the norm, in words. */
  reference?: string;
  norm?: TestResultParameterNorm;
  description?: string;
};

export type TestResultRecord = {
  id: number;
  /** The account that it belongs to. */
  user: { id?: number };
  name: string;
  status: TestResultStatus;
  date: string;
  performingUnit?: { id: number; name: string };
  /** The doctor who wrote the comment. */
  performingPersonnel?: string;
  comment?: string;
  parameters?: TestResultParameter[];
  /** Empty when the result has no documents. */
  availableForDownload?: unknown[];
};
