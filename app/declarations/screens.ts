import { lazyScreen } from "app/components/screen/lazyScreen";
import { plainScreen } from "app/components/screen/plainScreen";
import { innerStack } from "app/core/navigation/createScreenStack";
import type { DeclarationParams } from "app/core/navigation/RouteParams";
import type { HomeScreens, ScreenTable } from "app/core/navigation/ScreenTable";

const innerScreens: ScreenTable<DeclarationParams> = {
  Management: {
    screen: lazyScreen(() =>
      import("app/declarations/management/ManagementScreen").then((file) => file.ManagementScreen),
    ),
    isReopened: true,
    hasSideMenu: true,
  },
  SelectPersonnel: {
    screen: lazyScreen(() =>
      import("app/declarations/choice/SelectPersonnelScreen").then((file) => file.SelectPersonnelScreen),
    ),
  },
  PatientForm: {
    screen: lazyScreen(() =>
      import("app/declarations/choice/PatientFormScreenScreen").then((file) => file.PatientFormScreenScreen),
    ),
  },
  DoctorProvider: { screen: plainScreen("declaration.selectFacility") },
  DoctorPersonnel: { screen: plainScreen("declaration.selectDoctor") },
  NurseProvider: { screen: plainScreen("declaration.selectFacility") },
  NursePersonnel: { screen: plainScreen("declaration.selectNurse") },
  MidwifeProvider: { screen: plainScreen("declaration.selectFacility") },
  MidwifePersonnel: { screen: plainScreen("declaration.selectMidwife") },
  Submit: { screen: plainScreen("declaration.fillDeclaration") },
  ConfirmIdentity: {
    screen: lazyScreen(() =>
      import("app/declarations/management/ConfirmIdentityScreen").then((file) => file.ConfirmIdentityScreen),
    ),
  },
  SigningDocumentsWK: { screen: plainScreen("declaration.profileTrust.signWithTrustProfile") },
  VerifyWKDocumentSignature: { screen: plainScreen("declaration.declaration"), address: "verifyDocumentSignature" },
};

export const declarationsScreens = { DeclarationNavigator: innerStack(innerScreens) } satisfies HomeScreens;
