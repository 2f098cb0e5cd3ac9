import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { plainScreen } from "app/components/screen/plainScreen";
import { DeclarationScreenName } from "app/core/navigation/screenNames";
import { stackOptions } from "app/core/navigation/stackOptions";
import { stackRouter } from "app/core/navigation/stackRouter";

export const DeclarationStack = createNativeStackNavigator({
  initialRouteName: DeclarationScreenName.Management,
  screenOptions: stackOptions,
  UNSTABLE_router: stackRouter,
  screens: {
    Management: plainScreen("menu.declarationNationalHealthFund"),
    SelectPersonnel: plainScreen("declaration.declaration"),
    PatientForm: plainScreen("declaration.patientData"),
    DoctorProvider: plainScreen("declaration.selectFacility"),
    DoctorPersonnel: plainScreen("declaration.selectDoctor"),
    NurseProvider: plainScreen("declaration.selectFacility"),
    NursePersonnel: plainScreen("declaration.selectNurse"),
    MidwifeProvider: plainScreen("declaration.selectFacility"),
    MidwifePersonnel: plainScreen("declaration.selectMidwife"),
    Submit: plainScreen("declaration.fillDeclaration"),
    ConfirmIdentity: plainScreen("settings.validateAccountTitle"),
    SigningDocumentsWK: plainScreen("declaration.profileTrust.signWithTrustProfile"),
    VerifyWKDocumentSignature: plainScreen("declaration.declaration"),
  },
});

export const DeclarationNavigator = DeclarationStack.getComponent();
