import { AppState } from "react-native";

export type AppStateName = "active" | "inactive" | "background";

/** A state that the system can't name yet counts as being in front. */
const toName = (state?: string | null): AppStateName =>
  state === "inactive" || state === "background" ? state : "active";

export const getAppState = (): AppStateName => toName(AppState.currentState);

export const onAppStateChange = (listener: (state: AppStateName) => void): (() => void) => {
  const subscription = AppState.addEventListener("change", (state) => listener(toName(state)));
  return () => subscription.remove();
};
