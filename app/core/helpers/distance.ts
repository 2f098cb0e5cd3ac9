import type { ScheduleSlot } from "app/core/entities/search";

export type Position = { latitude: number; longitude: number };

const KILOMETRES_PER_DEGREE = 60 * 1.1515 * 1.609344;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** The great-circle distance in whole metres. */
export const calculateDistance = (from: Position, to: Position) => {
  if (from.latitude === to.latitude && from.longitude === to.longitude) return 0;
  const [fromLatitude, toLatitude] = [toRadians(from.latitude), toRadians(to.latitude)];
  const cosine =
    Math.sin(fromLatitude) * Math.sin(toLatitude) +
    Math.cos(fromLatitude) * Math.cos(toLatitude) * Math.cos(toRadians(from.longitude - to.longitude));
  const degrees = (Math.acos(Math.min(cosine, 1)) * 180) / Math.PI;
  return Math.round(degrees * KILOMETRES_PER_DEGREE * 1000);
};

export const convertDistance = (metres: number) => {
  if (Number.isNaN(metres)) return undefined;
  // Rounded before the division, since toFixed rounds some exact halves down.
  return metres > 1000 ? `${(Math.round(metres / 100) / 10).toFixed(1)} km` : `${metres} m`;
};

/** A slot whose facility has no position gets no distance. */
export const convertToScheduleWithDistance = (slots: ScheduleSlot[], from: Position): ScheduleSlot[] =>
  slots.map((slot) => {
    const { latitude = Number.NaN, longitude = Number.NaN } = slot.facility.address;
    return { ...slot, distance: convertDistance(calculateDistance(from, { latitude, longitude })) };
  });
