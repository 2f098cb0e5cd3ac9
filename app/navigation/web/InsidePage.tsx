import { StackActions } from "@react-navigation/native";
import { when } from "mobx";
import { type ReactNode, useEffect, useMemo } from "react";
import { findGate, type Visitor } from "app/core/navigation/navigationGate";
import { navigationRef } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";
import type { Linking } from "app/navigation/navigationDeeplinkConfig";
import { ScreenContainer, type ScreenStateProps } from "app/navigation/ScreenContainer";
import { WebSideNavigationLayout } from "app/navigation/web/WebSideNavigationLayout";
import { findLeftRoute, findParkedRoute, withPageAddresses } from "app/navigation/web/withPageAddresses";

export type InsidePageProps = {
  links: Linking;
  /** What was opened before the sign-in. */
  visitedAddress: string;
  screenState: ScreenStateProps;
  children: ReactNode;
};

/** An address opens its screen at once, before the profile tells whether it is open to the patient. */
const closeGatedScreen = (visitor: Visitor) => {
  const screen = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1)?.name : undefined;
  const gate = screen && findGate(screen, visitor);
  if (gate) navigationRef.dispatch(StackActions.replace("IncompleteAccountMenuInfo", gate));
};

/** The screens inside the web version, each with an address. */
export const InsidePage = ({ links, visitedAddress, screenState, children }: InsidePageProps) => {
  const { appStore, authStore } = useStores().stores;
  const { setDeeplinkForGuest } = appStore;
  const linking = useMemo(
    () => withPageAddresses(links, authStore, setDeeplinkForGuest),
    [links, authStore, setDeeplinkForGuest],
  );
  useEffect(() => {
    const route = findParkedRoute(visitedAddress);
    if (route) setDeeplinkForGuest(route);
  }, [visitedAddress, setDeeplinkForGuest]);
  useEffect(
    () =>
      when(
        () => authStore.isProfileKnown,
        () => closeGatedScreen(authStore),
      ),
    [authStore],
  );
  return (
    <ScreenContainer linking={linking} findRoute={(address) => findLeftRoute(address, authStore)} {...screenState}>
      <WebSideNavigationLayout>{children}</WebSideNavigationLayout>
    </ScreenContainer>
  );
};
