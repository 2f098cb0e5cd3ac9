/*
 * Joins the calls of every area of the backend into one flat list of routes. Importing it loads
 * all the call modules, and their top-level code runs before the list exists. Whatever they import
 * statically therefore adds to the start of the backend, which is why toFile loads its PDF and
 * picture code only when needed. A call module must not read this list while it loads, as the
 * circular import would throw.
 */
import { accountCalls } from "./calls/accounts.ts";
import { authCalls } from "./calls/auth.ts";
import { authorizedPersonCalls } from "./calls/authorizedPersons.ts";
import { bookingChangeCalls } from "./calls/bookingChanges.ts";
import { bookingCalls } from "./calls/bookings.ts";
import { catalogueCalls } from "./calls/catalogue.ts";
import { contentCalls } from "./calls/content.ts";
import { declarationCalls } from "./calls/declarations.ts";
import { deviceCalls } from "./calls/device.ts";
import { dictionaryCalls } from "./calls/dictionaries.ts";
import { homeCalls } from "./calls/home.ts";
import { inPersonRequirementCalls } from "./calls/inPersonRequirement.ts";
import { invoiceCalls } from "./calls/invoices.ts";
import { loginNodeCalls } from "./calls/loginNode.ts";
import { medicalAssistanceCalls } from "./calls/medicalAssistance.ts";
import { myDocumentCalls } from "./calls/myDocuments.ts";
import { occupationalCalls } from "./calls/occupational.ts";
import { paymentCalls } from "./calls/payments.ts";
import { prescriptionCalls } from "./calls/prescriptions.ts";
import { programCalls } from "./calls/programs.ts";
import { recordFileCalls } from "./calls/recordFiles.ts";
import { referralCalls } from "./calls/referrals.ts";
import { signingCalls } from "./calls/signings.ts";
import { skinAnalysisCalls } from "./calls/skinAnalyses.ts";
import { slotCalls } from "./calls/slots.ts";
import { surveyCalls } from "./calls/surveys.ts";
import { teleassistanceCalls } from "./calls/teleassistance.ts";
import { testResultCalls } from "./calls/testResults.ts";
import { triageCalls } from "./calls/triage.ts";
import { userCalls } from "./calls/users.ts";
import { videoCalls } from "./calls/videoCalls.ts";
import { controlCalls } from "./control/controlCalls.ts";
import type { Route } from "./http/route.ts";

/**
 * The spreads copy the lists once, at load, in the order written here: a route pushed onto one of
 * them later does not show up. A new group of calls needs both its import and a line here, since
 * the import alone adds no route. The type makes the compiler check that each entry is a Route.
 */
export const routes: Route[] = [
  ...controlCalls,
  ...authCalls,
  ...accountCalls,
  ...loginNodeCalls,
  ...userCalls,
  ...authorizedPersonCalls,
  ...dictionaryCalls,
  ...catalogueCalls,
  ...slotCalls,
  ...triageCalls,
  ...bookingCalls,
  ...bookingChangeCalls,
  ...videoCalls,
  ...inPersonRequirementCalls,
  ...invoiceCalls,
  ...paymentCalls,
  ...homeCalls,
  ...surveyCalls,
  ...testResultCalls,
  ...prescriptionCalls,
  ...referralCalls,
  ...recordFileCalls,
  ...myDocumentCalls,
  ...skinAnalysisCalls,
  ...medicalAssistanceCalls,
  ...declarationCalls,
  ...occupationalCalls,
  ...signingCalls,
  ...programCalls,
  ...teleassistanceCalls,
  ...contentCalls,
  ...deviceCalls,
];
