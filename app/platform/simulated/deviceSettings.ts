export type Permission = "location" | "camera" | "microphone" | "notifications" | "calendar";

type DeviceSettings = {
  hasSensor: boolean;
  denied: Permission[];
  position: { latitude: number; longitude: number; heading: number };
  /** Of all letters, up to 2. The app learns of it when it starts. */
  textScale: number;
};

const STORE_KEY = "device.settings";

const FACTORY_SETTINGS: DeviceSettings = {
  hasSensor: true,
  denied: [],
  position: { latitude: 52.2297, longitude: 21.0122, heading: 0 },
  textScale: 1,
};

/** What the owner of the simulated phone has set; read afresh at each use, so tests can change it at any time. */
export const getDeviceSettings = (): DeviceSettings => ({
  ...FACTORY_SETTINGS,
  ...JSON.parse(window.localStorage.getItem(STORE_KEY) ?? "{}"),
});

export const changeDeviceSettings = (change: Partial<DeviceSettings>) =>
  window.localStorage.setItem(STORE_KEY, JSON.stringify({ ...getDeviceSettings(), ...change }));

export const isDenied = (permission: Permission) => getDeviceSettings().denied.includes(permission);
