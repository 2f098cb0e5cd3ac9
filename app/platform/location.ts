import {
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";

export type Position = { latitude: number; longitude: number; heading: number | null };

export const requestLocationPermission = async (): Promise<boolean> =>
  (await requestForegroundPermissionsAsync()).granted;

/** Tells without asking. */
export const isLocationAllowed = async (): Promise<boolean> => (await getForegroundPermissionsAsync()).granted;

/** Android asks the patient to switch the location on where it is off. Rejects if they don't. */
export const switchLocationOn = (): Promise<void> => enableNetworkProviderAsync();

/** One quiet reading. It takes as long as the device needs and rejects when there is none. */
export const getPosition = async (): Promise<Position> => {
  const { latitude, longitude, heading } = (await getCurrentPositionAsync({ mayShowUserSettingsDialog: false })).coords;
  return { latitude, longitude, heading };
};
