import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";

export type Position = { latitude: number; longitude: number; heading: number | null };

export const requestLocationPermission = async (): Promise<boolean> =>
  (await requestForegroundPermissionsAsync()).granted;

/** Tells without asking. */
export const isLocationAllowed = async (): Promise<boolean> => (await getForegroundPermissionsAsync()).granted;

/** One reading. It takes as long as the device needs and rejects when there is none. */
export const getPosition = async (): Promise<Position> => {
  const { latitude, longitude, heading } = (await getCurrentPositionAsync()).coords;
  return { latitude, longitude, heading };
};
