import { innerStack } from "app/components/screen/createScreenStack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import type { DeclarationParams } from "app/core/navigation/RouteParams";
import type { InsideScreens, ScreenTable } from "app/core/navigation/ScreenTable";

const loadRoleScreens = () => import("app/declarations/questions/roleScreens");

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
  DoctorProvider: { screen: lazyScreen(() => loadRoleScreens().then((file) => file.DoctorProviderScreen)) },
  DoctorPersonnel: { screen: lazyScreen(() => loadRoleScreens().then((file) => file.DoctorPersonnelScreen)) },
  NurseProvider: { screen: lazyScreen(() => loadRoleScreens().then((file) => file.NurseProviderScreen)) },
  NursePersonnel: { screen: lazyScreen(() => loadRoleScreens().then((file) => file.NursePersonnelScreen)) },
  MidwifeProvider: { screen: lazyScreen(() => loadRoleScreens().then((file) => file.MidwifeProviderScreen)) },
  MidwifePersonnel: { screen: lazyScreen(() => loadRoleScreens().then((file) => file.MidwifePersonnelScreen)) },
  Submit: {
    screen: lazyScreen(() => import("app/declarations/submit/SubmitScreen").then((file) => file.SubmitScreen)),
  },
  ConfirmIdentity: {
    screen: lazyScreen(() =>
      import("app/declarations/management/ConfirmIdentityScreen").then((file) => file.ConfirmIdentityScreen),
    ),
  },
  SigningDocumentsWK: {
    screen: lazyScreen(() =>
      import("app/declarations/signing/SigningDocumentsWKLoginScreen").then(
        (file) => file.SigningDocumentsWKLoginScreen,
      ),
    ),
    hasOwnRecord: true,
  },
  VerifyWKDocumentSignature: {
    screen: lazyScreen(() =>
      import("app/declarations/signing/VerifyWKDocumentSignatureScreen").then(
        (file) => file.VerifyWKDocumentSignatureScreen,
      ),
    ),
    entryAddress: "verifyDocumentSignature",
    // What lies below is signed by now.
    options: { gestureEnabled: false },
  },
};

export const declarationsScreens = {
  DeclarationNavigator: { ...innerStack(innerScreens), hasOwnAccount: false },
} satisfies InsideScreens;
