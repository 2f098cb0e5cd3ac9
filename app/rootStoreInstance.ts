import { provideStores } from "app/core/useStores";
import { RootStore } from "app/RootStore";

export const rootStore = new RootStore();
provideStores(rootStore);
