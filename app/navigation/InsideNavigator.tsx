import { useState } from "react";
import { createScreenStack } from "app/components/screen/createScreenStack";
import { useStores } from "app/core/useStores";
import { getFirstRoute } from "app/navigation/getFirstRoute";
import { insideScreens } from "app/navigation/insideScreens";
import { InsidePage, type InsidePageProps } from "app/navigation/web/InsidePage";
import { isWeb } from "app/platform/flags";

export type InsideNavigatorProps = Omit<InsidePageProps, "children">;

const InsideStack = createScreenStack(insideScreens);

/** One stack above the home screen. */
export const InsideNavigator = (props: InsideNavigatorProps) => {
  const { authStore } = useStores().stores;
  const [firstRoute] = useState(() => getFirstRoute(authStore));
  const stack = <InsideStack initialRouteName={firstRoute} />;
  return isWeb ? <InsidePage {...props}>{stack}</InsidePage> : stack;
};
