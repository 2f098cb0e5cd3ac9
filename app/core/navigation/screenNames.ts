import { toRouteNames } from "app/core/navigation/toRouteNames";

/** The routes of the signed-in tree's inner navigators. From outside they are reached as `{ screen, params }`. */
export const BottomTabScreenName = toRouteNames(
  "MockBook",
  "MockHistory",
  "MockHome",
  "MockPrescriptions",
  "MockReferrals",
  "MockResults",
);
export type BottomTabScreenName = keyof typeof BottomTabScreenName;

export const DeclarationScreenName = toRouteNames(
  "Management",
  "SelectPersonnel",
  "PatientForm",
  "DoctorProvider",
  "DoctorPersonnel",
  "NurseProvider",
  "NursePersonnel",
  "MidwifeProvider",
  "MidwifePersonnel",
  "Submit",
  "ConfirmIdentity",
  "SigningDocumentsWK",
  "VerifyWKDocumentSignature",
);

export const KelVoroScreenName = toRouteNames("Instructions", "Confirmation");

export const MyBenefitsScreenName = toRouteNames("MyBenefits", "Mindoria", "FitRytm");

export const MyDocumentsScreenName = toRouteNames("MyDocuments", "MyDocumentDetails", "MyDocumentUpload");

export const MyPackageScreenName = toRouteNames(
  "MyPackage",
  "Teleassistance",
  "NightMedicalAssistance",
  "NightTwMedicalAssistance",
  "OrthopedicMedicalAssistance",
);

export const OccupationalMedicineScreenName = toRouteNames(
  "OccupationalReferralList",
  "ReferralDetails",
  "ReferralEmployerDetails",
  "ReferralHazards",
  "ReferralSummary",
);
