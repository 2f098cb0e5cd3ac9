import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import { stackOptions } from "app/core/navigation/stackOptions";
import { FirstLoginWhyZelScreen } from "app/session/firstRun/FirstLoginWhyZelScreen";
import { LoginNavigator, RegisterNavigator } from "app/session/LoginAndRegisterNavigators";
import { FirstLoginScreenName } from "app/session/screenNames";

export const FirstLoginStack = createNativeStackNavigator();

const FirstLoginCheckScreen = lazyScreen(() =>
  import("app/session/firstRun/FirstLoginCheckScreen").then((file) => file.FirstLoginCheckScreen),
);

export const FirstLoginNavigator = () => (
  <FirstLoginStack.Navigator initialRouteName={FirstLoginScreenName.FirstLoginWhyZel} screenOptions={stackOptions}>
    <FirstLoginStack.Screen name={FirstLoginScreenName.FirstLoginWhyZel} component={FirstLoginWhyZelScreen} />
    <FirstLoginStack.Screen name={FirstLoginScreenName.FirstLoginCheck} component={FirstLoginCheckScreen} />
    <FirstLoginStack.Screen name={FirstLoginScreenName.RegisterNavigator} component={RegisterNavigator} />
    <FirstLoginStack.Screen name={FirstLoginScreenName.LoginNavigator} component={LoginNavigator} />
  </FirstLoginStack.Navigator>
);
