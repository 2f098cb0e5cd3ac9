import "app/platform/browser/lastingTasks";
import "app/platform/browser/stylesOnUse";
import { protectedStorage } from "app/platform/protectedStorage";

// The browser opens its database while the rest of the app is still being loaded.
protectedStorage.getItem("");
