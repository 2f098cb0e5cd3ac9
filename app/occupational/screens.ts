import { plainScreen } from "app/components/screen/plainScreen";
import { innerStack } from "app/core/navigation/createScreenStack";
import type { OccupationalMedicineParams } from "app/core/navigation/RouteParams";
import type { HomeScreens, ScreenTable } from "app/core/navigation/ScreenTable";
import { palette } from "app/core/theme/palette";

const innerScreens: ScreenTable<OccupationalMedicineParams> = {
  OccupationalReferralList: { screen: plainScreen("menu.occupationalMedicine"), isReopened: true, hasSideMenu: true },
  ReferralDetails: { screen: plainScreen("menu.occupationalMedicine") },
  ReferralEmployerDetails: { screen: plainScreen("menu.occupationalMedicine") },
  ReferralHazards: { screen: plainScreen("menu.occupationalMedicine") },
  ReferralSummary: { screen: plainScreen("menu.occupationalMedicine") },
};

export const occupationalScreens = {
  OccupationalMedicineNavigator: innerStack(innerScreens, { navigationBarColor: palette.black }),
} satisfies HomeScreens;
