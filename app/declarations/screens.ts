import { plainScreen } from "app/components/screen/plainScreen";
import { innerStack } from "app/core/navigation/createScreenStack";
import type { DeclarationParams } from "app/core/navigation/RouteParams";
import type { HomeScreens, ScreenTable } from "app/core/navigation/ScreenTable";

const innerScreens: ScreenTable<DeclarationParams> = {
  Management: { screen: plainScreen("menu.declarationNationalHealthFund"), isReopened: true, hasSideMenu: true },
  SelectPersonnel: { screen: plainScreen("declaration.declaration") },
  PatientForm: { screen: plainScreen("declaration.patientData") },
  DoctorProvider: { screen: plainScreen("declaration.selectFacility") },
  DoctorPersonnel: { screen: plainScreen("declaration.selectDoctor") },
  NurseProvider: { screen: plainScreen("declaration.selectFacility") },
  NursePersonnel: { screen: plainScreen("declaration.selectNurse") },
  MidwifeProvider: { screen: plainScreen("declaration.selectFacility") },
  MidwifePersonnel: { screen: plainScreen("declaration.selectMidwife") },
  Submit: { screen: plainScreen("declaration.fillDeclaration") },
  ConfirmIdentity: { screen: plainScreen("settings.validateAccountTitle") },
  SigningDocumentsWK: { screen: plainScreen("declaration.profileTrust.signWithTrustProfile") },
  VerifyWKDocumentSignature: { screen: plainScreen("declaration.declaration"), address: "verifyDocumentSignature" },
};

export const declarationsScreens = { DeclarationNavigator: innerStack(innerScreens) } satisfies HomeScreens;
