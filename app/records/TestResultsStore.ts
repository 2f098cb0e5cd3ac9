import { BaseStore } from "app/core/BaseStore";
import { DATA_LIMIT_MEDIUM } from "app/core/constants";
import { createAccountList } from "app/core/createAccountList";
import type { TestResultRecord } from "app/records/results/TestResultRecord";
import { type TestResultsQuery, type TestResultType, testResultsApi } from "app/records/results/testResultsApi";

export class TestResultsStore extends BaseStore {
  /** Those of the chosen account and of the category that was asked for last. */
  readonly list = createAccountList<TestResultRecord, TestResultsQuery>(this.rootStore, {
    pageSize: DATA_LIMIT_MEDIUM,
    fetchPage: (query, range) => testResultsApi.getTestResults({ ...query, ...range }),
  });

  get testResults() {
    return this.list.items;
  }

  getTestResults(category?: TestResultType) {
    return this.list.load({ category });
  }
}
