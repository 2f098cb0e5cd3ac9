// Loads what import() asks for, and in development follows what changes in it.
import "expo/src/async-require/index";
import "expo/src/async-require/setup";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";
import { takePlaceOf } from "app/platform/browser/takePlaceOf";

/** A page has no native shell, so the app starts itself; its root is an element, not a number. */
export const startApp: typeof import("./startApp").startApp = (name, component: ComponentType) => {
  const app = document.getElementById("app");
  const drawn = document.getElementById("drawn");
  if (app && drawn) takePlaceOf(drawn, app);
  AppRegistry.registerComponent(name, () => component);
  AppRegistry.runApplication(name, { rootTag: app as never, initialProps: {} });
};
