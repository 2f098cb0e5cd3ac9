import { runInAction } from "mobx";
import { Loadings } from "app/core/enums";
import { startTestApp } from "app/startTestApp";

jest.mock("expo-application", () => ({ nativeApplicationVersion: "4.2.0", nativeBuildVersion: "311" }));

const app = startTestApp();

test.each([
  ["demands an update", { body: { forceUpdate: true } }, true],
  ["demands none", { body: {} }, false],
  ["answers with a page", { body: "<p>Przerwa</p>", contentType: "text/html" }, false],
  ["can't be reached", { cut: true }, false],
])("the app gives way to its update only when the backend says so: it %s", async (_, fault, isDemanded) => {
  const { appStore } = app.stores;
  const { faults, requests } = app.backend;
  runInAction(() => {
    appStore.forceUpdate = !isDemanded;
  });
  faults.add({ path: "/CheckVersion", ...fault });
  await appStore.checkIfAppNeedsUpdate();
  expect(appStore.forceUpdate).toBe(isDemanded);
  expect(requests.entries.at(-1)?.body).toEqual({ platform: "android", currentUserVersion: "4.2.0" });
});

test("tells the stores when the app leaves the screen and when it is back", () => {
  const { appStore } = app.stores;
  const told: string[] = [];
  jest.spyOn(app.rootStore, "onAppWillGoToBackground").mockImplementation(() => {
    told.push(`away from ${appStore.appState}`);
  });
  jest.spyOn(app.rootStore, "onAppWillGoToForeground").mockImplementation(() => {
    told.push(`back from ${appStore.appState}`);
  });
  for (const state of ["background", "active", "inactive", "active", "active"] as const) {
    appStore.onAppStateChanged(state);
  }
  expect(told).toEqual(["away from active", "back from background", "back from inactive"]);
});

test("a failure ends the waiting before its caller hears of it", () => {
  const { appStore, modalStore } = app.stores;
  appStore.setLoading(true, Loadings.SETTINGS);
  const tell = jest.fn(() => appStore.settingsLoading);
  appStore.errorHandler(new Error("timeout"), tell, { loading: Loadings.SETTINGS });
  expect(tell).toHaveReturnedWith(false);
  expect(modalStore.isVisibleModal).toBe(false);
});

test.each([
  ["told of a failure", "timeout", true],
  ["spared a request that the app itself called off", "canceled", false],
])("the patient is %s", (_, message, isTold) => {
  const { appStore, modalStore } = app.stores;
  modalStore.setVisibleModal(false);
  appStore.errorHandler(new Error(message), undefined, { showAlert: true });
  expect(modalStore.isVisibleModal).toBe(isTold);
});
