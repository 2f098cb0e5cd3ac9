import { createContext, useContext } from "react";
import { rootStore } from "app/core/rootStoreInstance";

const RootStoreContext = createContext(rootStore);

export const useStores = () => useContext(RootStoreContext);
