import type { ParamListBase, RouteProp } from "@react-navigation/native";
import { type ReactElement, useState } from "react";
import type { ScreenRow } from "app/core/navigation/ScreenTable";
import { OwnStores, useStores } from "app/core/useStores";

export type ScreenStoresProps = Pick<ScreenRow, "hasOwnAccount"> & {
  route: RouteProp<ParamListBase>;
  children: ReactElement;
};

/** Gives a screen the stores that it works with. */
export const ScreenStores = ({ hasOwnAccount, route: { params }, children }: ScreenStoresProps) => {
  const around = useStores();
  const [root] = useState(() => {
    if (!hasOwnAccount) return around;
    const { accountStore } = around.stores;
    const own = around.branch((store) => store === accountStore);
    const { accountId }: { accountId?: number } = params ?? {};
    if (accountId !== undefined) own.stores.accountStore.actFor(accountId);
    return own;
  });
  return <OwnStores value={root}>{children}</OwnStores>;
};
