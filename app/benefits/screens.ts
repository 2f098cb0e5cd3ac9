import { innerStack } from "app/components/screen/createScreenStack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import type { KelVoroParams, MyBenefitsParams, MyPackageParams } from "app/core/navigation/RouteParams";
import type { InsideScreens, ScreenTable } from "app/core/navigation/ScreenTable";
import { mapOptions } from "app/core/navigation/stackOptions";
import { palette } from "app/core/theme/palette";

const myBenefitsScreens: ScreenTable<MyBenefitsParams> = {
  MyBenefits: {
    screen: lazyScreen(() => import("app/benefits/partners/MyBenefitsScreen").then((file) => file.MyBenefitsScreen)),
    isReopened: true,
    hasSideMenu: true,
  },
  Mindoria: {
    screen: lazyScreen(() => import("app/benefits/partners/MindoriaScreen").then((file) => file.MindoriaScreen)),
    isReopened: true,
  },
  FitRytm: {
    screen: lazyScreen(() => import("app/benefits/partners/FitRytmScreen").then((file) => file.FitRytmScreen)),
    isReopened: true,
  },
};

const myPackageScreens: ScreenTable<MyPackageParams> = {
  MyPackage: {
    screen: lazyScreen(() => import("app/benefits/package/MyPackageScreen").then((file) => file.MyPackageScreen)),
    isReopened: true,
    hasSideMenu: true,
  },
  Teleassistance: {
    screen: lazyScreen(() =>
      import("app/benefits/package/TeleassistanceScreen").then((file) => file.TeleassistanceScreen),
    ),
    isReopened: true,
  },
  NightMedicalAssistance: {
    screen: lazyScreen(() =>
      import("app/benefits/assistance/NightMedicalAssistanceScreen").then((file) => file.NightMedicalAssistanceScreen),
    ),
    hasOwnAccount: true,
    isReopened: true,
  },
  NightTwMedicalAssistance: {
    screen: lazyScreen(() =>
      import("app/benefits/assistance/NightTwMedicalAssistanceScreen").then(
        (file) => file.NightTwMedicalAssistanceScreen,
      ),
    ),
    hasOwnAccount: true,
    isReopened: true,
  },
  OrthopedicMedicalAssistance: {
    screen: lazyScreen(() =>
      import("app/benefits/assistance/OrthopedicMedicalAssistanceScreen").then(
        (file) => file.OrthopedicMedicalAssistanceScreen,
      ),
    ),
    hasOwnAccount: true,
    isReopened: true,
  },
};

const kelVoroScreens: ScreenTable<KelVoroParams> = {
  Instructions: {
    screen: lazyScreen(() =>
      import("app/benefits/skinAnalysis/KelVoroInstructionsScreen").then((file) => file.KelVoroInstructionsScreen),
    ),
    isReopened: true,
  },
  Confirmation: {
    screen: lazyScreen(() =>
      import("app/benefits/skinAnalysis/KelVoroConfirmationScreen").then((file) => file.KelVoroConfirmationScreen),
    ),
    hasOwnRecord: true,
  },
};

const onBlackBar = { navigationBarColor: palette.black };

export const benefitsScreens = {
  FacilitiesAndContact: {
    screen: lazyScreen(() =>
      import("app/benefits/facilities/FacilitiesAndContactScreen").then((file) => file.FacilitiesAndContactScreen),
    ),
    isReopened: true,
    hasSideMenu: true,
  },
  FacilitiesAndContactMap: {
    screen: lazyScreen(() =>
      import("app/benefits/facilities/FacilitiesAndContactMapScreen").then(
        (file) => file.FacilitiesAndContactMapScreen,
      ),
    ),
    options: mapOptions,
    isReopened: true,
  },
  FaqMenu: {
    screen: lazyScreen(() => import("app/benefits/faq/FaqMenuScreen").then((file) => file.FaqMenuScreen)),
    isReopened: true,
    hasSideMenu: true,
  },
  FaqSubmenu: {
    screen: lazyScreen(() => import("app/benefits/faq/FaqSubmenuScreen").then((file) => file.FaqSubmenuScreen)),
    hasOwnRecord: true,
  },
  FaqDetails: {
    screen: lazyScreen(() => import("app/benefits/faq/FaqDetailsScreen").then((file) => file.FaqDetailsScreen)),
    hasOwnRecord: true,
  },
  HealthProgram: {
    screen: lazyScreen(() =>
      import("app/benefits/programs/HealthProgramScreen").then((file) => file.HealthProgramScreen),
    ),
    options: { gestureEnabled: false },
    isReopened: true,
  },
  MyBenefitsNavigator: innerStack(myBenefitsScreens, onBlackBar),
  MyPackageNavigator: innerStack(myPackageScreens, onBlackBar),
  KelVoroNavigator: {
    ...innerStack(kelVoroScreens, { ...onBlackBar, gestureEnabled: false, animation: "slide_from_right" }),
    hasOwnAccount: true,
  },
} satisfies InsideScreens;
