import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect, useMemo, useRef } from "react";
import { appConfig } from "app/core/config/appConfig";
import { useBackButtonHandler } from "app/core/navigation/useBackButtonHandler";
import { useStores } from "app/core/useStores";
import type { InsideNavigatorProps } from "app/navigation/InsideNavigator";
import { navigationDeeplinkConfig } from "app/navigation/navigationDeeplinkConfig";
import { ScreenContainer, type ScreenStateProps } from "app/navigation/ScreenContainer";
import { withVisitorAddresses } from "app/navigation/web/withVisitorAddresses";
import { isWeb } from "app/platform/flags";
import { clearPageAddress } from "app/platform/page";
import { AuthNavigator } from "app/session/AuthNavigator";

type AppNavigatorProps = ScreenStateProps & {
  /** Everything behind the sign-in. It loads on demand, so that nobody who only signs in waits for it. */
  InsideNavigator: ComponentType<InsideNavigatorProps>;
};

const canExit = (routeName: string) => appConfig.exitRoutes.includes(routeName);

export const AppNavigator = observer(function AppNavigator({ InsideNavigator, ...screenState }: AppNavigatorProps) {
  const { appStore, authStore } = useStores().stores;
  /** With which the page was opened. What the browser's back finds later is left from whoever was signed in. */
  const visitedAddress = useRef<string>(undefined);
  const links = useMemo(() => navigationDeeplinkConfig(authStore, appStore.setDeeplinkForGuest), [appStore, authStore]);
  const visitorLinks = useMemo(
    () =>
      withVisitorAddresses(links, (address) => {
        visitedAddress.current ??= address;
      }),
    [links],
  );
  useBackButtonHandler(canExit);
  useEffect(
    () =>
      reaction(
        () => authStore.isInside,
        (isInside) => {
          clearPageAddress();
          if (!isInside) visitedAddress.current = "/";
        },
      ),
    [authStore],
  );

  const inside = (
    <InsideNavigator links={links} visitedAddress={visitedAddress.current ?? "/"} screenState={screenState} />
  );
  const { isInside } = authStore;
  // On the web a container remembers every screen for the browser's "back", which must not lead to the last patient's
  // records. So each side of the sign-in has a container of its own there.
  if (isWeb && isInside) return inside;
  return (
    <ScreenContainer linking={isWeb ? visitorLinks : links} {...screenState}>
      {isInside ? inside : <AuthNavigator />}
    </ScreenContainer>
  );
});
