import "app/homeParts";
import { when } from "mobx";
import { HomeModals } from "app/components/modals/HomeModals";
import { HomeNavigator, type HomeNavigatorProps } from "app/navigation/HomeNavigator";
import { rootStore } from "app/rootStoreInstance";

const Home = (props: HomeNavigatorProps) => (
  <>
    <HomeNavigator {...props} />
    <HomeModals />
  </>
);

/** Gives the screens inside the app, once their stores have read back what the device keeps for them. */
export const openHome = async () => {
  await when(() => rootStore.areStoresHydrated);
  return Home;
};
