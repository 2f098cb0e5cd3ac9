import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { plainScreen } from "app/components/screen/plainScreen";
import { MyPackageScreenName } from "app/core/navigation/screenNames";
import { stackOptions } from "app/core/navigation/stackOptions";
import { stackRouter } from "app/core/navigation/stackRouter";
import { palette } from "app/core/theme/palette";

export const MyPackageStack = createNativeStackNavigator({
  initialRouteName: MyPackageScreenName.MyPackage,
  screenOptions: { ...stackOptions, navigationBarColor: palette.black },
  UNSTABLE_router: stackRouter,
  screens: {
    MyPackage: plainScreen("menu.myPackage"),
    Teleassistance: plainScreen("myPackage.teleassistance.title"),
    NightMedicalAssistance: plainScreen("myPackage.medicalAssistance.night.title"),
    NightTwMedicalAssistance: plainScreen("myPackage.medicalAssistance.tw.title"),
    OrthopedicMedicalAssistance: plainScreen("myPackage.medicalAssistance.orthopedic.title"),
  },
});

export const MyPackageNavigator = MyPackageStack.getComponent();
