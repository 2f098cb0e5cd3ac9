import type { Position } from "app/core/helpers/distance";

/** A place that nobody has put on the map has no coordinates, or zeros. */
export const hasPosition = (place?: Partial<Position>): place is Position =>
  Boolean(place?.latitude && place.longitude);
