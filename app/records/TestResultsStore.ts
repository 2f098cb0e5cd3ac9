import { BaseStore } from "app/core/BaseStore";
import { DATA_LIMIT_MEDIUM } from "app/core/constants";
import { emptyWithAccount } from "app/core/emptyWithAccount";
import { PagedList } from "app/core/PagedList";
import type { TestResultRecord } from "app/records/results/TestResultRecord";
import { type TestResultsQuery, type TestResultType, testResultsApi } from "app/records/results/testResultsApi";

export class TestResultsStore extends BaseStore {
  /** Those of the chosen account and of the category that was asked for last. */
  readonly list = new PagedList<TestResultRecord, TestResultsQuery>({
    pageSize: DATA_LIMIT_MEDIUM,
    fetchPage: (query, range) => testResultsApi.getTestResults({ ...query, ...range }),
  });

  protected onBuilt() {
    emptyWithAccount(this.rootStore, [this.list]);
  }

  get testResults() {
    return this.list.items;
  }

  getTestResults(category?: TestResultType) {
    return this.list.load({ userId: this.rootStore.stores.accountStore.chosenUserId, category });
  }
}
