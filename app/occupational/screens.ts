import { innerStack } from "app/components/screen/createScreenStack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import type { OccupationalMedicineParams } from "app/core/navigation/RouteParams";
import type { InsideScreens, ScreenTable } from "app/core/navigation/ScreenTable";
import { palette } from "app/core/theme/palette";

const innerScreens: ScreenTable<OccupationalMedicineParams> = {
  OccupationalReferralList: {
    screen: lazyScreen(() =>
      import("app/occupational/referrals/OccupationalReferralListScreen").then(
        (file) => file.OccupationalReferralListScreen,
      ),
    ),
    isReopened: true,
    hasSideMenu: true,
  },
  ReferralEmployerDetails: {
    screen: lazyScreen(() =>
      import("app/occupational/form/ReferralEmployerDetailsScreen").then((file) => file.ReferralEmployerDetailsScreen),
    ),
  },
  ReferralDetails: {
    screen: lazyScreen(() =>
      import("app/occupational/form/ReferralDetailsScreen").then((file) => file.ReferralDetailsScreen),
    ),
  },
  ReferralHazards: {
    screen: lazyScreen(() =>
      import("app/occupational/form/ReferralHazardsScreen").then((file) => file.ReferralHazardsScreen),
    ),
  },
  ReferralSummary: {
    screen: lazyScreen(() =>
      import("app/occupational/summary/OccupationalReferralSummaryScreen").then(
        (file) => file.OccupationalReferralSummaryScreen,
      ),
    ),
  },
};

export const occupationalScreens = {
  OccupationalMedicineNavigator: {
    ...innerStack(innerScreens, { navigationBarColor: palette.black }),
    // The summary opens above the free visits, and those above the referrals.
    hasOwnRecord: true,
  },
} satisfies InsideScreens;
