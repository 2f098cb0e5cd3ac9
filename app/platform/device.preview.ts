import "app/platform/browser/lastingTasks";
import "app/platform/browser/stylesOnUse";
import { BackHandler, Linking } from "react-native";
import { appLinks } from "app/platform/simulated/appLinks";
import { backKey, listenToBackKey } from "app/platform/simulated/backKey";
import { addHomeScreen } from "app/platform/simulated/homeScreen";
import { listenToBackend } from "app/platform/simulated/notifications";
import { addPhoneFrame } from "app/platform/simulated/phoneFrame";
import { reportTextSize } from "app/platform/simulated/textSize";

// Everything that asks the system directly, navigation and sheets too, meets a phone.
Object.assign(BackHandler, backKey);
Object.assign(Linking, appLinks);
listenToBackKey();
addPhoneFrame();
reportTextSize();
addHomeScreen();
listenToBackend();
