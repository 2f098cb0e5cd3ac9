// Loads what import() asks for, and in development follows what changes in it.
import "expo/src/async-require/index";
import "expo/src/async-require/setup";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";
import { scrollFromTitle } from "app/platform/browser/scrollFromTitle";
import { takePlaceOf } from "app/platform/browser/takePlaceOf";

const findParts = () => [document.getElementById("drawn"), document.getElementById("app")];

/** A page has no native shell, so the app starts itself; its root is an element, not a number. */
export const startApp: typeof import("./startApp").startApp = (name, component: ComponentType) => {
  const [drawn, app] = findParts();
  // It must not take the focus from whoever is typing.
  if (drawn && app) app.style.visibility = "hidden";
  document.addEventListener("keydown", scrollFromTitle);
  AppRegistry.registerComponent(name, () => component);
  AppRegistry.runApplication(name, { rootTag: app as never, initialProps: {} });
};

export const showApp: typeof import("./startApp").showApp = () => {
  const [drawn, app] = findParts();
  if (drawn && app) takePlaceOf(drawn, app);
};
