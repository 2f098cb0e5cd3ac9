import { getDeviceSettings, isDenied } from "app/platform/simulated/deviceSettings";

type Location = typeof import("./location");

export type { Position } from "./location";

export const requestLocationPermission: Location["requestLocationPermission"] = async () => !isDenied("location");
export const isLocationAllowed: Location["isLocationAllowed"] = requestLocationPermission;
export const getPosition: Location["getPosition"] = async () => getDeviceSettings().position;
export const switchLocationOn: Location["switchLocationOn"] = async () => {};
