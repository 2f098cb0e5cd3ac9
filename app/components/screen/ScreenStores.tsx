import type { NavigationProp, ParamListBase, RouteProp } from "@react-navigation/native";
import { type ReactElement, useLayoutEffect, useState } from "react";
import { noteRoot } from "app/core/navigation/navigationService";
import { findLastBeginning, type Marked } from "app/core/navigation/openedBesides";
import type { ForWhom } from "app/core/navigation/RouteParams";
import type { ScreenRow } from "app/core/navigation/ScreenTable";
import { OwnStores, useStores } from "app/core/useStores";
import type { RootStore } from "app/RootStore";

export type ScreenStoresProps = Pick<ScreenRow, "hasOwnAccount"> & {
  navigation: Pick<NavigationProp<ParamListBase>, "getState">;
  route: RouteProp<ParamListBase>;
  children: ReactElement;
};

const storesOf = new WeakMap<object, RootStore>();

/**
 * What a message or a link has opened begins anew, and leaves alone what is begun below. Right above home nothing is, so
 * there it takes the stores that there are. It keeps its own when what lies below ends by itself.
 */
const findStores = (around: RootStore, routes: readonly Marked[]) => {
  const start = findLastBeginning(routes);
  const mark = routes[start]?.besides;
  if (!mark) return undefined;
  const stores = storesOf.get(mark) ?? (start === 1 ? around : around.beginAnew());
  storesOf.set(mark, stores);
  return stores;
};

type AccountProps = Pick<ScreenStoresProps, "hasOwnAccount" | "children"> & {
  route: { key: string; params?: Partial<ForWhom> };
};

/** Who is chosen on a screen that was opened for somebody is chosen there alone. */
const ScreenAccount = ({ hasOwnAccount, route: { key, params }, children }: AccountProps) => {
  const around = useStores();
  const begin = () => {
    const accountId = params?.accountId;
    if (!hasOwnAccount && accountId === undefined) return { around, params, root: around };
    const root = around.branch((store) => store === around.stores.accountStore);
    if (accountId !== undefined) root.stores.accountStore.beginFor(accountId);
    return { around, params, root };
  };
  const [own, setOwn] = useState(begin);
  // What leads back to a screen, or to the stack that it is in, may mean somebody else.
  if (params !== own.params || around !== own.around) setOwn(begin());
  const { root } = own;
  useLayoutEffect(() => noteRoot(key, root), [key, root]);
  return <OwnStores value={root}>{children}</OwnStores>;
};

/** Gives a screen the stores that it works with. */
export const ScreenStores = ({ hasOwnAccount, navigation, route, children }: ScreenStoresProps) => {
  const around = useStores();
  const [begun] = useState(() => {
    const { routes } = navigation.getState();
    return findStores(around, routes.slice(0, routes.findIndex(({ key }) => key === route.key) + 1));
  });
  return (
    <OwnStores value={begun ?? around}>
      <ScreenAccount hasOwnAccount={hasOwnAccount} route={route}>
        {children}
      </ScreenAccount>
    </OwnStores>
  );
};
