type Location = typeof import("./location");

export type { Position } from "./location";

const readPosition = () =>
  new Promise<GeolocationPosition>((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject));

const readPermission = async () => (await navigator.permissions.query({ name: "geolocation" })).state;

export const isLocationAllowed: Location["isLocationAllowed"] = async () => (await readPermission()) === "granted";

/** A browser asks when the position is first read; only its refusal counts as one, a failed reading doesn't. */
export const requestLocationPermission: Location["requestLocationPermission"] = async () => {
  if (!navigator.geolocation) return false;
  const state = await readPermission();
  if (state !== "prompt") return state === "granted";
  return readPosition().then(
    () => true,
    ({ code }: GeolocationPositionError) => code !== GeolocationPositionError.PERMISSION_DENIED,
  );
};

export const switchLocationOn: Location["switchLocationOn"] = async () => {};

export const getPosition: Location["getPosition"] = async () => {
  const { latitude, longitude, heading } = (await readPosition()).coords;
  return { latitude, longitude, heading };
};
