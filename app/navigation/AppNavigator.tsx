import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect, useMemo, useRef } from "react";
import { appConfig } from "app/core/config/appConfig";
import { useBackButtonHandler } from "app/core/navigation/useBackButtonHandler";
import { useStores } from "app/core/useStores";
import type { InsideNavigatorProps } from "app/navigation/InsideNavigator";
import { navigationDeeplinkConfig } from "app/navigation/navigationDeeplinkConfig";
import { ScreenContainer, type ScreenStateProps } from "app/navigation/ScreenContainer";
import { readPageOwner } from "app/navigation/web/pagePerson";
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
  /**
   * With which the page was opened, and for whom. Whoever signs out begins at home afterwards, and so does who is signed
   * out by the very page to which the last sign-in has led.
   */
  const visit = useRef({ address: "/", isOpenTo: readPageOwner(), last: "" });
  const links = useMemo(() => navigationDeeplinkConfig(authStore, appStore.setDeeplinkForGuest), [appStore, authStore]);
  const visitorLinks = useMemo(
    () =>
      withVisitorAddresses(links, (address) => {
        if (address !== visit.current.last) visit.current.address = address;
      }),
    [links],
  );
  useBackButtonHandler(canExit);
  useEffect(
    () =>
      reaction(
        () => authStore.isInside,
        (isInside) => {
          // A session that is over leaves the page as if it had been opened without one.
          if (isInside || !authStore.shouldSecurelyLogOut) clearPageAddress();
          if (isInside) authStore.setShouldSecurelyLogOut(false);
          else visit.current = { address: "/", isOpenTo: readPageOwner(), last: visit.current.address };
        },
      ),
    [authStore],
  );

  const { address, isOpenTo } = visit.current;
  const inside = (
    <InsideNavigator links={links} visitedAddress={isOpenTo(authStore) ? address : "/"} screenState={screenState} />
  );
  const { isInside } = authStore;
  // On the web each side of the sign-in has a container and addresses of its own.
  if (isWeb && isInside) return inside;
  return (
    <ScreenContainer linking={isWeb ? visitorLinks : links} {...screenState}>
      {isInside ? inside : <AuthNavigator />}
    </ScreenContainer>
  );
});
