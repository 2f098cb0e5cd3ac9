import {
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";
import { translate } from "app/core/translate";
import { rootStore } from "app/rootStoreInstance";
import "app/insideParts";

jest.mock("expo-location", () => ({
  requestForegroundPermissionsAsync: jest.fn(),
  getForegroundPermissionsAsync: jest.fn(),
  enableNetworkProviderAsync: jest.fn(async () => {}),
  getCurrentPositionAsync: jest.fn(),
}));

let mockIsWeb = false;
jest.mock("app/platform/flags", () => ({
  ...jest.requireActual("app/platform/flags"),
  get isWeb() {
    return mockIsWeb;
  },
}));

const { appStore, mapStore, modalStore } = rootStore.stores;
const krakow = { latitude: 50.06, longitude: 19.94, heading: 0 };
const allow = (granted: boolean) => {
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({ granted } as never);
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted } as never);
};
const findAfter = (milliseconds: number) =>
  jest
    .mocked(getCurrentPositionAsync)
    .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, milliseconds, { coords: krakow })));
const alertTitle = () => (modalStore.isVisibleModal ? modalStore.alertModal?.title : undefined);

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());
beforeEach(() => rootStore.resetStores());

test.each([
  ["found", true, 1000, undefined, true],
  ["refused", false, 1000, translate("map.noPermissionForLocalization"), false],
  ["not found in time", true, 8000, "Nie udało się pobrać Twojej lokalizacji.\nProsimy spróbować ponownie.", false],
])("a patient who asks for the position is %s", async (_, isAllowed, time, title, isFound) => {
  allow(isAllowed);
  findAfter(time);
  const search = mapStore.getLocationWithTimeout();
  expect(appStore.locationLoading).toBe(true);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await search).toBe(isFound);
  expect(alertTitle()).toBe(title);
  expect(appStore.locationLoading).toBe(false);
  expect(mapStore.userCurrentLocation.latitude === krakow.latitude).toBe(isFound);
});

test("the time for the position begins once the patient has answered the phone's question to switch it on", async () => {
  allow(true);
  findAfter(1000);
  jest
    .mocked(enableNetworkProviderAsync)
    .mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 20_000)));
  const search = mapStore.getLocationWithTimeout();
  await jest.advanceTimersByTimeAsync(21_000);
  expect(await search).toBe(true);
});

test("a patient who has gone on meanwhile isn't told that there is no position", async () => {
  const { accountStore, authStore } = rootStore.stores;
  authStore.setProfile({ id: 1, linkedAccounts: [{ id: 2 }] });
  const [anna, zofia] = accountStore.allRealAccounts;
  accountStore.chooseAccount(anna);
  allow(true);
  findAfter(8000);
  const search = mapStore.getLocationWithTimeout();
  accountStore.chooseAccount(zofia);
  await jest.advanceTimersByTimeAsync(10_000);
  await search;
  expect(alertTitle()).toBeUndefined();
});

test("a browser's question about the position that stays open doesn't hold up the search for good", async () => {
  mockIsWeb = true;
  jest.mocked(requestForegroundPermissionsAsync).mockReturnValue(new Promise(() => {}));
  const search = mapStore.getLocationWithTimeout();
  await jest.advanceTimersByTimeAsync(7500);
  await search;
  mockIsWeb = false;
  expect([appStore.locationLoading, alertTitle()]).toEqual([false, expect.stringContaining("Nie udało się pobrać")]);
});

test("back from the system settings the position is read, and only the question about it closed", async () => {
  allow(false);
  findAfter(0);
  mapStore.showLocalizationPermissionModal();
  await mapStore.onAppWillGoToForeground();
  expect(alertTitle()).toBe(translate("map.noPermissionForLocalization"));

  allow(true);
  await mapStore.onAppWillGoToForeground();
  expect(alertTitle()).toBeUndefined();
  await jest.advanceTimersByTimeAsync(10);
  expect(mapStore.userCurrentLocation).toEqual(krakow);

  mapStore.showLocalizationPermissionModal();
  modalStore.openAlert({ title: "Wizyta odwołana" });
  await mapStore.onAppWillGoToForeground();
  expect(alertTitle()).toBe("Wizyta odwołana");
});
