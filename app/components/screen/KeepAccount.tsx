import type { NavigationProp, ParamListBase, RouteProp } from "@react-navigation/native";
import { reaction } from "mobx";
import { type ReactElement, useLayoutEffect, useState } from "react";
import { OwnAccount } from "app/core/useOwnAccount";
import { useStores } from "app/core/useStores";

type KeepAccountProps = {
  navigation: Pick<NavigationProp<ParamListBase>, "addListener" | "getState" | "isFocused">;
  route: RouteProp<ParamListBase>;
  children: ReactElement;
};

/**
 * Around a screen on which something is begun for a person. Whoever is chosen on the screens above it, the way back
 * brings the person back, and their search. Who is led on to it, though it lies below, starts there for whoever is
 * chosen now.
 */
export const KeepAccount = ({ navigation, route: { key }, children }: KeepAccountProps) => {
  const { accountStore, filterStore } = useStores().stores;
  const [own, setOwn] = useState(accountStore.currentAccount);

  // Listens before the screen does, so that what it loads on the way back is for the right person.
  useLayoutEffect(() => {
    let account = accountStore.currentAccount;
    let bringBack = () => {};
    const keep = () => {
      account = accountStore.currentAccount;
      setOwn(account);
    };
    // The navigation leaves it as it is, unless somebody is led on to it.
    const findRoute = () => navigation.getState().routes.find((route) => route.key === key);
    const leave = () => {
      const left = findRoute();
      const returnToSearch = filterStore.keepSearch();
      bringBack = () => {
        if (!account || findRoute() !== left) return;
        accountStore.returnToAccount(account);
        returnToSearch();
      };
    };
    const endings = [
      reaction(
        () => accountStore.currentAccount,
        () => navigation.isFocused() && keep(),
      ),
      navigation.addListener("blur", leave),
      navigation.addListener("focus", () => {
        bringBack();
        keep();
      }),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, [navigation, key, accountStore, filterStore]);

  return <OwnAccount value={own}>{children}</OwnAccount>;
};
