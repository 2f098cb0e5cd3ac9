import type { NavigationState, PartialState } from "@react-navigation/native";
import { useState } from "react";
import { navigationRef, openAbove } from "app/core/navigation/navigationService";
import { markBesides } from "app/core/navigation/openedBesides";
import { useStores } from "app/core/useStores";
import type { Linking } from "app/navigation/navigationDeeplinkConfig";
import { getPerson, readPageOwner } from "app/navigation/web/pagePerson";
import { isWeb } from "app/platform/flags";
import { followApp, getPageAddress } from "app/platform/page";
import type { ShownApp } from "app/platform/pageTypes";

type State = NavigationState | PartialState<NavigationState>;
export type PageRoute = PartialState<NavigationState>["routes"][number];

/** Each screen of the stacks, from the first one to the one that is seen, with only the routes that lead to it. */
const listScreens = ({ routes, index = routes.length - 1 }: State): { key: string; state: State }[] =>
  routes.slice(0, index + 1).flatMap(({ state: inner, ...route }) => {
    const key = route.key ?? "";
    if (!inner) return [{ key, state: { routes: [route] } }];
    // The first screen of an inner stack comes with it, but is known only a moment later.
    return listScreens(inner).map((screen, place) => ({
      key: place === 0 ? key : screen.key,
      state: { routes: [{ ...route, state: screen.state }] } as State,
    }));
  });

/** With which it was opened: what a mail has told it has to be there after a reload, too. */
const findOwnAddress = ({ routes: [{ path, state }] }: State): string | undefined =>
  state ? findOwnAddress(state) : path;

const readAddress = () => {
  const { pathname, search } = new URL(getPageAddress() ?? "");
  return pathname + search;
};

/**
 * Gives the browser's history an entry for each screen, with its address. The navigation library would do so only for
 * what it has opened since the page was loaded.
 */
export const usePageHistory = (
  { config, getStateFromPath, getPathFromState }: Linking,
  findRoute?: (address: string) => PageRoute | undefined,
) => {
  const { authStore } = useStores().stores;
  const [firstState] = useState(() => {
    if (!isWeb) return undefined;
    const isOpen = !authStore.isInside || readPageOwner()(authStore);
    return getStateFromPath?.(isOpen ? readAddress() : "/", config);
  });
  const [app] = useState<ShownApp>(() => ({
    getPerson: () => getPerson(authStore),
    getPages: () => {
      const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
      return listScreens(state ?? { routes: [] }).map((screen) => ({
        key: screen.key,
        address: findOwnAddress(screen.state) ?? getPathFromState?.(screen.state) ?? "/",
      }));
    },
    goBack: () => navigationRef.goBack(),
    canReopen: (address) => findRoute?.(address) !== undefined,
    reopen: (address) => {
      const route = findRoute?.(address);
      if (route) openAbove({ ...route, ...markBesides() });
    },
  }));
  return { firstState, follow: () => followApp(app) };
};
