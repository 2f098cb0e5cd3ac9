import { foreground } from "app/platform/simulated/foreground";

type AppStateFacility = typeof import("./appState");

export type { AppStateName } from "./appState";

export const getAppState: AppStateFacility["getAppState"] = () => (foreground.isInFront() ? "active" : "background");

export const onAppStateChange: AppStateFacility["onAppStateChange"] = (listener) =>
  foreground.onChange((isInFront) => listener(isInFront ? "active" : "background"));
