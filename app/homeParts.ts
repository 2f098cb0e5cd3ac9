import "app/core/texts/addHomeTexts";
import { homeStores } from "app/homeStores";
import { rootStore } from "app/rootStoreInstance";

// Loading this file gives the screens inside the app what they rely on. It comes before them.
rootStore.add(homeStores);
