/*
 * Runs window sizes through the shared layout store and compares the whole `mediaQueries` answer,
 * so that a flag too many fails as well.
 */
import { rootStore } from "app/rootStoreInstance";

const { layoutStore } = rootStore.stores;
const compact = { phoneMode: true, disableAdditionalInfoSidebarForGuest: true };
const noSidebar = { disableAdditionalInfoSidebarForGuest: true };

test.each([
  ["before the first measurement", 0, 0, compact],
  ["a phone", 375, 812, compact],
  ["a large portrait window", 1400, 1600, compact],
  ["a low window", 1280, 600, compact],
  ["just below the compact limit", 991, 800, compact],
  ["at the compact limit", 992, 800, noSidebar],
  ["a wide window that is rather low", 1280, 699, noSidebar],
  ["a desktop window", 1200, 700, {}],
])("the page's layout: %s", (_, width, height, expected) => {
  // Both sizes are set for each case, since the store still holds those of the case before.
  layoutStore.setWindowWidth(width);
  layoutStore.setWindowHeight(height);
  expect(layoutStore.mediaQueries).toEqual(expected);
});
