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
 * What a message or a link has opened begins anew, and leaves alone what is begun below. Right above home that is nothing.
 * It stays so when what lies below ends by itself.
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

/** For as long as a list is open, all of them show whose record has led there. */
const ListedAccount = ({ params, children }: AccountProps) => {
  const { accountStore } = useStores().stores;
  // Before the list asks for its records.
  useLayoutEffect(
    () => (params?.accountId === undefined ? undefined : accountStore.showMeanwhile(params.accountId)),
    [accountStore, params],
  );
  return children;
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
      {hasOwnAccount === undefined ? children : <Account params={route.params}>{children}</Account>}
    </OwnStores>
  );
};
