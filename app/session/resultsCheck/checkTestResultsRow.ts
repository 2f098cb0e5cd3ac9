import { lazyScreen } from "app/components/screen/lazyScreen";

/** Stands on both sides of the sign-in. */
export const checkTestResultsRow = {
  screen: lazyScreen(() =>
    import("app/session/resultsCheck/CheckTestResultsScreen").then((file) => file.CheckTestResultsScreen),
  ),
  isReopened: true,
  hasSideMenu: true,
};
