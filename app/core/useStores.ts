import type { RootStore } from "app/RootStore";

let rootStore: RootStore;

/** The app's root hands its stores down, so that nothing below needs to know it. */
export const provideStores = (root: RootStore) => {
  rootStore = root;
};

export const useStores = () => rootStore;
