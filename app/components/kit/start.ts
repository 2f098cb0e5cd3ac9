import "app/platform/device";
import { KitScreen } from "app/components/kit/KitScreen";
import { startApp } from "app/platform/startApp";

startApp("zel", KitScreen);
