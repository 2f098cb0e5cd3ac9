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
  MyPackage: { screen: plainScreen("menu.myPackage"), isReopened: true, hasSideMenu: true },
  Teleassistance: { screen: plainScreen("myPackage.teleassistance.title") },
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
  FacilitiesAndContact: { screen: plainScreen("menu.contact"), isReopened: true, hasSideMenu: true },
  FacilitiesAndContactMap: {
    screen: lazyScreen(() =>
      import("app/benefits/facilities/FacilitiesAndContactMapScreen").then(
        (file) => file.FacilitiesAndContactMapScreen,
      ),
    ),
    options: { presentation: "modal" },
  },
  FaqMenu: { screen: plainScreen("menu.support"), isReopened: true, hasSideMenu: true },
  FaqSubmenu: { screen: plainScreen("menu.support") },
  FaqDetails: { screen: plainScreen("menu.support") },
  HealthProgram: {
    screen: plainScreen("healthProgram.title"),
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
