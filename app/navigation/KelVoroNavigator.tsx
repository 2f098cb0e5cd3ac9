import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { plainScreen } from "app/components/screen/plainScreen";
import { KelVoroScreenName } from "app/core/navigation/screenNames";
import { stackOptions } from "app/core/navigation/stackOptions";
import { stackRouter } from "app/core/navigation/stackRouter";
import { palette } from "app/core/theme/palette";

export const KelVoroStack = createNativeStackNavigator({
  initialRouteName: KelVoroScreenName.Instructions,
  screenOptions: {
    ...stackOptions,
    navigationBarColor: palette.black,
    gestureEnabled: false,
    animation: "slide_from_right",
  },
  UNSTABLE_router: stackRouter,
  screens: {
    Instructions: plainScreen("kelvoro.title"),
    Confirmation: plainScreen("kelvoro.title"),
  },
});

export const KelVoroNavigator = KelVoroStack.getComponent();
