import "app/homeParts";
import { when } from "mobx";
import { HomeNavigator } from "app/navigation/HomeNavigator";
import { rootStore } from "app/rootStoreInstance";

/** Gives the screens inside the app, once their stores have read back what the device keeps for them. */
export const openHome = async () => {
  await when(() => rootStore.stores.appStore.isAppHydrated);
  return HomeNavigator;
};
