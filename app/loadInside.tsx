import "app/insideParts";
import { when } from "mobx";
import { InsideModals } from "app/components/modals/InsideModals";
import { InsideNavigator, type InsideNavigatorProps } from "app/navigation/InsideNavigator";
import { rootStore } from "app/rootStoreInstance";

const Inside = (props: InsideNavigatorProps) => (
  <>
    <InsideNavigator {...props} />
    <InsideModals />
  </>
);

/** Gives the screens inside the app, once their stores have read back what the device keeps for them. */
export const loadInside = async () => {
  await when(() => rootStore.areStoresHydrated);
  return Inside;
};
