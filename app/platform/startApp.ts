import "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** Hands the app over to the native shell, which starts the component of this name. */
export const startApp = (name: string, component: ComponentType): void => {
  AppRegistry.registerComponent(name, () => component);
};

/** The app answers presses from now on. Until then a phone shows its splash screen. */
export const showApp = (): void => {};
