import { useState } from "react";
import { createScreenStack } from "app/components/screen/createScreenStack";
import { useStores } from "app/core/useStores";
import { getFirstRoute } from "app/navigation/getFirstRoute";
import { homeScreens } from "app/navigation/homeScreens";
import { HomePage, type HomePageProps } from "app/navigation/web/HomePage";
import { isWeb } from "app/platform/flags";

export type HomeNavigatorProps = Omit<HomePageProps, "children">;

const HomeStack = createScreenStack(homeScreens);

/** One stack above the home screen. */
export const HomeNavigator = (props: HomeNavigatorProps) => {
  const { authStore } = useStores().stores;
  const [firstRoute] = useState(() => getFirstRoute(authStore));
  const stack = <HomeStack initialRouteName={firstRoute} />;
  return isWeb ? <HomePage {...props}>{stack}</HomePage> : stack;
};
