import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { withOwner } from "app/api/converters";
import type { ValueOf } from "app/core/enums";
import type { PageRange } from "app/core/PagedList";
import type { TestResultRecord } from "app/records/results/TestResultRecord";

export const TestResultType = { LAB: "LAB", OTHER: "OTHER", USG_RTG: "USG_RTG" } as const;
export type TestResultType = ValueOf<typeof TestResultType>;

export type TestResultsQuery = {
  /** Absent for the results of every account. */
  userId?: number;
  /** Absent for results of every kind. */
  category?: TestResultType;
};

export const testResultsApi = {
  getTestResults: (query: TestResultsQuery & PageRange) =>
    getList(api.mainClient, "/TestResults", withOwner<TestResultRecord>, query),
};
