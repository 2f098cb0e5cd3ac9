import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { plainScreen } from "app/components/screen/plainScreen";
import { OccupationalMedicineScreenName } from "app/core/navigation/screenNames";
import { stackOptions } from "app/core/navigation/stackOptions";
import { stackRouter } from "app/core/navigation/stackRouter";
import { palette } from "app/core/theme/palette";

export const OccupationalMedicineStack = createNativeStackNavigator({
  initialRouteName: OccupationalMedicineScreenName.OccupationalReferralList,
  screenOptions: { ...stackOptions, navigationBarColor: palette.black },
  UNSTABLE_router: stackRouter,
  screens: {
    OccupationalReferralList: plainScreen("menu.occupationalMedicine"),
    ReferralDetails: plainScreen("menu.occupationalMedicine"),
    ReferralEmployerDetails: plainScreen("menu.occupationalMedicine"),
    ReferralHazards: plainScreen("menu.occupationalMedicine"),
    ReferralSummary: plainScreen("menu.occupationalMedicine"),
  },
});

export const OccupationalMedicineNavigator = OccupationalMedicineStack.getComponent();
