import type { BadgeContent } from "app/components/visits/BadgeInfo";
import { DrugOrderStatus } from "app/core/entities/prescription";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { TestResultStatus } from "app/records/results/TestResultRecord";

const NO_DATA: BadgeContent = { tx: "error.noData", backgroundColor: color.error };

const TEST_RESULT: Partial<Record<TestResultStatus, BadgeContent>> = {
  [TestResultStatus.DONE]: { tx: "testResults.availableResults", backgroundColor: color.success },
  [TestResultStatus.ORDERED]: { tx: "testResults.ordered", backgroundColor: palette.orange },
  [TestResultStatus.CANCELED]: { tx: "testResults.canceled", backgroundColor: color.error },
};

const DRUG_ORDER: Partial<Record<DrugOrderStatus, BadgeContent>> = {
  [DrugOrderStatus.ORDERED]: { tx: "drugOrder.badge.ordered", backgroundColor: palette.orange },
  [DrugOrderStatus.READY]: { tx: "drugOrder.badge.ready", backgroundColor: color.success },
  [DrugOrderStatus.REJECTED]: { tx: "drugOrder.badge.rejected", backgroundColor: color.error },
  [DrugOrderStatus.CANCELED]: { tx: "drugOrder.badge.canceled", backgroundColor: color.error },
};

export const getBadgeContentTestResult = (status: TestResultStatus) => TEST_RESULT[status] ?? NO_DATA;
export const getBadgeContentDrugOrder = (status: DrugOrderStatus) => DRUG_ORDER[status] ?? NO_DATA;
