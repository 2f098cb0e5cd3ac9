import { innerStack } from "app/components/screen/createScreenStack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import type { MyDocumentsParams } from "app/core/navigation/RouteParams";
import type { InsideScreens, ScreenTable } from "app/core/navigation/ScreenTable";
import { palette } from "app/core/theme/palette";

const myDocumentsScreens: ScreenTable<MyDocumentsParams> = {
  MyDocuments: {
    screen: lazyScreen(() => import("app/records/documents/MyDocumentsScreen").then((file) => file.MyDocumentsScreen)),
    isReopened: true,
    addressValues: { documentTypeKey: [0, 1, 2] },
    hasSideMenu: true,
  },
  MyDocumentDetails: {
    screen: lazyScreen(() =>
      import("app/records/documents/MyDocumentDetailsScreen").then((file) => file.MyDocumentDetailsScreen),
    ),
    options: { animation: "slide_from_right" },
    hasOwnRecord: true,
  },
  MyDocumentUpload: {
    screen: lazyScreen(() =>
      import("app/records/documents/MyDocumentUploadScreen").then((file) => file.MyDocumentUploadScreen),
    ),
    hasOwnRecord: true,
    hasOwnAccount: true,
  },
};

export const recordsScreens = {
  TestResults: {
    screen: lazyScreen(() => import("app/records/results/TestResultsScreen").then((file) => file.TestResultsScreen)),
    isReopened: true,
    hasSideMenu: true,
  },
  TestResultsDetails: {
    screen: lazyScreen(() =>
      import("app/records/results/TestResultsDetailsScreen").then((file) => file.TestResultsDetailsScreen),
    ),
    hasOwnRecord: true,
    hasOwnAccount: false,
  },
  Prescription: {
    screen: lazyScreen(() =>
      import("app/records/prescriptions/PrescriptionMainScreen").then((file) => file.PrescriptionMainScreen),
    ),
    hasOwnAccount: false,
    isReopened: true,
    hasSideMenu: true,
  },
  PrescriptionOrder: {
    screen: lazyScreen(() =>
      import("app/records/prescriptions/PrescriptionOrderScreen").then((file) => file.PrescriptionOrderScreen),
    ),
    hasOwnAccount: true,
  },
  PrescriptionConfirmation: {
    screen: lazyScreen(() =>
      import("app/records/prescriptions/PrescriptionConfirmationScreen").then(
        (file) => file.PrescriptionConfirmationScreen,
      ),
    ),
    hasOwnRecord: true,
  },
  PrescriptionReorder: {
    screen: lazyScreen(() =>
      import("app/records/prescriptions/PrescriptionReorderScreen").then((file) => file.PrescriptionReorderScreen),
    ),
    hasOwnRecord: true,
  },
  Referrals: {
    screen: lazyScreen(() => import("app/records/referrals/ReferralsScreen").then((file) => file.ReferralsScreen)),
    isReopened: true,
    hasSideMenu: true,
  },
  PdfView: {
    screen: lazyScreen(() => import("app/records/files/PdfViewScreen").then((file) => file.PdfViewScreen)),
    hasOwnRecord: true,
  },
  MyDocumentsNavigator: innerStack(myDocumentsScreens, { navigationBarColor: palette.black }),
} satisfies InsideScreens;
