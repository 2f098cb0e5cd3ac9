import { AccountLists } from "app/core/AccountLists";
import { BaseStore } from "app/core/BaseStore";
import { DATA_LIMIT_MEDIUM } from "app/core/constants";
import type { TestResultRecord } from "app/records/results/TestResultRecord";
import { type TestResultsQuery, testResultsApi } from "app/records/results/testResultsApi";

export class TestResultsStore extends BaseStore {
  /** Those of the category that was asked for last. */
  readonly lists = new AccountLists<TestResultRecord, TestResultsQuery>(this.rootStore, () => ({
    pageSize: DATA_LIMIT_MEDIUM,
    fetchPage: (query, range) => testResultsApi.getTestResults({ ...query, ...range }),
  }));
}
