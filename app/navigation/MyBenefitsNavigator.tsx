import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { plainScreen } from "app/components/screen/plainScreen";
import { MyBenefitsScreenName } from "app/core/navigation/screenNames";
import { stackOptions } from "app/core/navigation/stackOptions";
import { stackRouter } from "app/core/navigation/stackRouter";
import { palette } from "app/core/theme/palette";

export const MyBenefitsStack = createNativeStackNavigator({
  initialRouteName: MyBenefitsScreenName.MyBenefits,
  screenOptions: { ...stackOptions, navigationBarColor: palette.black },
  UNSTABLE_router: stackRouter,
  screens: {
    MyBenefits: plainScreen("menu.myBenefits"),
    Mindoria: plainScreen("myBenefits.mindoria.title"),
    FitRytm: plainScreen("myBenefits.fitRytm.title"),
  },
});

export const MyBenefitsNavigator = MyBenefitsStack.getComponent();
