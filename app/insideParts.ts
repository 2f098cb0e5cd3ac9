import "app/core/texts/addInsideTexts";
import { insideStores } from "app/insideStores";
import { rootStore } from "app/rootStoreInstance";

// Loading this file gives the screens inside the app what they rely on. It comes before them.
rootStore.add(insideStores);
