const routes = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };

/** The routes of the signed-in tree's inner navigators. From outside they are reached as `{ screen, params }`. */
export const BottomTabScreenName = routes(
  "MockBook",
  "MockHistory",
  "MockHome",
  "MockPrescriptions",
  "MockReferrals",
  "MockResults",
);
export type BottomTabScreenName = keyof typeof BottomTabScreenName;

export const DeclarationScreenName = routes(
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

export const KelVoroScreenName = routes("Instructions", "Confirmation");

export const MyBenefitsScreenName = routes("MyBenefits", "Mindoria", "FitRytm");

export const MyDocumentsScreenName = routes("MyDocuments", "MyDocumentDetails", "MyDocumentUpload");

export const MyPackageScreenName = routes(
  "MyPackage",
  "Teleassistance",
  "NightMedicalAssistance",
  "NightTwMedicalAssistance",
  "OrthopedicMedicalAssistance",
);

export const OccupationalMedicineScreenName = routes(
  "OccupationalReferralList",
  "ReferralDetails",
  "ReferralEmployerDetails",
  "ReferralHazards",
  "ReferralSummary",
);
