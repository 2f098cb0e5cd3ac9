import { createContext, use } from "react";
import type { RootStore, SharedRoot } from "app/RootStore";

let rootStore: RootStore;

/** The app's root hands its stores down, so that nothing below needs to know it. */
export const provideStores = (root: RootStore) => {
  rootStore = root;
};

/** Around a screen that has some stores of its own. */
export const OwnStores = createContext<RootStore | undefined>(undefined);

/** For what isn't drawn, and so can't know in which of several forms the patient is. */
export const getStores = (): SharedRoot["stores"] => rootStore.stores;

export const useStores = () => use(OwnStores) ?? rootStore;
