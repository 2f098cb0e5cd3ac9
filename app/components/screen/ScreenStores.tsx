import type { NavigationProp, ParamListBase, RouteProp } from "@react-navigation/native";
import { type ReactElement, useLayoutEffect, useState } from "react";
import { findLastBeginning, type Marked } from "app/core/navigation/openedBesides";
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
  if (!mark) return around;
  const stores = storesOf.get(mark) ?? (start === 1 ? around : around.beginAnew());
  storesOf.set(mark, stores);
  return stores;
};

type AccountProps = { params?: { accountId?: number }; children: ReactElement };

const OwnAccount = ({ params, children }: AccountProps) => {
  const around = useStores();
  const begin = () => {
    const root = around.branch((store) => store === around.stores.accountStore);
    if (params?.accountId !== undefined) root.stores.accountStore.actFor(params.accountId);
    return { params, root };
  };
  const [own, setOwn] = useState(begin);
  // Somebody's record may lead back to a screen that was open for another.
  if (params?.accountId !== undefined && params !== own.params) setOwn(begin());
  return <OwnStores value={own.root}>{children}</OwnStores>;
};

/** As long as a screen of the lists is open, they show whose record has led there. */
const ListedAccount = ({ params, children }: AccountProps) => {
  const around = useStores();
  // Nothing on the screen begins with somebody else.
  const [isReady, setIsReady] = useState(params?.accountId === undefined);
  useLayoutEffect(() => {
    setIsReady(true);
    return params?.accountId === undefined ? undefined : around.stores.accountStore.actFor(params.accountId);
  }, [around, params]);
  return isReady && children;
};

/** Gives a screen the stores that it works with. */
export const ScreenStores = ({ hasOwnAccount, navigation, route, children }: ScreenStoresProps) => {
  const around = useStores();
  const [stores] = useState(() => {
    const { routes } = navigation.getState();
    return findStores(around, routes.slice(0, routes.findIndex(({ key }) => key === route.key) + 1));
  });
  const Account = hasOwnAccount ? OwnAccount : ListedAccount;
  return (
    <OwnStores value={stores}>
      <Account params={route.params}>{children}</Account>
    </OwnStores>
  );
};
