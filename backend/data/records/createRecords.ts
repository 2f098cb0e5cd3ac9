import type { Account } from "../accounts.ts";
import type { Booking } from "../bookings.ts";
import { profilesOf } from "../findAccounts.ts";
import { createDocuments } from "./demoDocuments.ts";
import { createDrugOrders, createPrescriptions } from "./prescriptions.ts";
import { createExternalReferrals, createInternalReferrals } from "./referrals.ts";
import { createTestResults } from "./testResults.ts";

/** The medical records of the demo accounts. They fit the visits that these accounts have had. */
export const createRecords = (accounts: Account[], bookings: Booking[]) => {
  const drugOrders = createDrugOrders();
  return {
    testResults: createTestResults(accounts.flatMap(profilesOf), bookings),
    drugOrders,
    prescriptions: createPrescriptions(bookings, drugOrders),
    externalReferrals: createExternalReferrals(bookings),
    internalReferrals: createInternalReferrals(bookings),
    documents: createDocuments(accounts, bookings),
  };
};
