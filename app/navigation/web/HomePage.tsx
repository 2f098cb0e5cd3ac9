import { type ReactNode, useEffect, useMemo } from "react";
import { useStores } from "app/core/useStores";
import { isHomeOpen } from "app/navigation/isHomeOpen";
import type { Linking } from "app/navigation/navigationDeeplinkConfig";
import { ScreenContainer, type ScreenStateProps } from "app/navigation/ScreenContainer";
import { WebSideNavigationLayout } from "app/navigation/web/WebSideNavigationLayout";
import { findParkedRoute, withPageAddresses } from "app/navigation/web/withPageAddresses";

export type HomePageProps = {
  links: Linking;
  /** What was opened before the sign-in. */
  visitedAddress: string;
  screenState: ScreenStateProps;
  children: ReactNode;
};

/** The screens inside the web version, each with an address. */
export const HomePage = ({ links, visitedAddress, screenState, children }: HomePageProps) => {
  const { appStore, authStore } = useStores().stores;
  const { setDeeplinkForGuest } = appStore;
  const linking = useMemo(
    () => withPageAddresses(links, () => isHomeOpen(authStore), setDeeplinkForGuest),
    [links, authStore, setDeeplinkForGuest],
  );
  useEffect(() => {
    const route = findParkedRoute(visitedAddress);
    if (route) setDeeplinkForGuest(route);
  }, [visitedAddress, setDeeplinkForGuest]);
  return (
    <ScreenContainer linking={linking} {...screenState}>
      <WebSideNavigationLayout>{children}</WebSideNavigationLayout>
    </ScreenContainer>
  );
};
