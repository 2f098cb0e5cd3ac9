import { lazyScreen } from "app/components/screen/lazyScreen";
import { plainScreen } from "app/components/screen/plainScreen";
import { innerStack } from "app/core/navigation/createScreenStack";
import type { KelVoroParams, MyBenefitsParams, MyPackageParams } from "app/core/navigation/RouteParams";
import type { HomeScreens, ScreenTable } from "app/core/navigation/ScreenTable";
import { palette } from "app/core/theme/palette";

const myBenefitsScreens: ScreenTable<MyBenefitsParams> = {
  MyBenefits: { screen: plainScreen("menu.myBenefits"), isReopened: true, hasSideMenu: true },
  Mindoria: { screen: plainScreen("myBenefits.mindoria.title") },
  FitRytm: { screen: plainScreen("myBenefits.fitRytm.title") },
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
  },
  NightMedicalAssistance: { screen: plainScreen("myPackage.medicalAssistance.night.title") },
  NightTwMedicalAssistance: { screen: plainScreen("myPackage.medicalAssistance.tw.title") },
  OrthopedicMedicalAssistance: { screen: plainScreen("myPackage.medicalAssistance.orthopedic.title") },
};

const kelVoroScreens: ScreenTable<KelVoroParams> = {
  Instructions: { screen: plainScreen("kelvoro.title"), isReopened: true },
  Confirmation: { screen: plainScreen("kelvoro.title") },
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
    options: { presentation: "modal" },
  },
  FaqMenu: {
    screen: lazyScreen(() => import("app/benefits/faq/FaqMenuScreen").then((file) => file.FaqMenuScreen)),
    isReopened: true,
    hasSideMenu: true,
  },
  FaqSubmenu: {
    screen: lazyScreen(() => import("app/benefits/faq/FaqSubmenuScreen").then((file) => file.FaqSubmenuScreen)),
  },
  FaqDetails: {
    screen: lazyScreen(() => import("app/benefits/faq/FaqDetailsScreen").then((file) => file.FaqDetailsScreen)),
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
  KelVoroNavigator: innerStack(kelVoroScreens, {
    ...onBlackBar,
    gestureEnabled: false,
    animation: "slide_from_right",
  }),
} satisfies HomeScreens;
