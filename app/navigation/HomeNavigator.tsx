import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useState } from "react";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { stackOptions } from "app/core/navigation/stackOptions";
import { stackRouter } from "app/core/navigation/stackRouter";
import { useStores } from "app/core/useStores";
import { HomeScreen } from "app/home/HomeScreen";
import { BottomTabNavigator } from "app/navigation/BottomTabNavigator";
import { getFirstRoute } from "app/navigation/getFirstRoute";
import { type AnyScreen, homeScreens, phoneScreens, screenOptions } from "app/navigation/homeScreens";
import { WebSideNavigationLayout } from "app/navigation/web/WebSideNavigationLayout";
import { isWeb } from "app/platform/flags";

export const HomeStack = createNativeStackNavigator();

const screens = Object.entries<AnyScreen>({
  [HOME_DEFAULT_PATH]: isWeb ? HomeScreen : BottomTabNavigator,
  ...homeScreens,
  ...(!isWeb && phoneScreens),
});

/** Everything that a signed-in patient or a guest can reach: one stack above the home screen. */
export const HomeNavigator = () => {
  const { authStore } = useStores().stores;
  const [firstRoute] = useState(() => getFirstRoute(authStore));
  const stack = (
    <HomeStack.Navigator initialRouteName={firstRoute} screenOptions={stackOptions} UNSTABLE_router={stackRouter}>
      {screens.map(([name, screen]) => (
        <HomeStack.Screen
          key={name}
          name={name}
          component={screen}
          options={screenOptions[name as keyof typeof screenOptions]}
        />
      ))}
    </HomeStack.Navigator>
  );
  return isWeb ? <WebSideNavigationLayout>{stack}</WebSideNavigationLayout> : stack;
};
