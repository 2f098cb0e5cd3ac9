/*
 * Works out the region that the map shows, with a fixed zoom around one point. The point comes
 * from a facility or, failing that, from the default position.
 */
import {
  DEFAULT_LATITUDE,
  DEFAULT_LATITUDE_DELTA,
  DEFAULT_LONGITUDE,
  DEFAULT_LONGITUDE_DELTA,
} from "app/core/constants";
import { Filters } from "app/core/enums";
import type { Position } from "app/core/helpers/distance";
import { hasPosition } from "app/core/helpers/hasPosition";
import type { Filter } from "app/search/Filter";

export const getRegionAround = ({ latitude, longitude }: Position) => ({
  latitude,
  longitude,
  latitudeDelta: DEFAULT_LATITUDE_DELTA,
  longitudeDelta: DEFAULT_LONGITUDE_DELTA,
});

/** Where the map opens: at the chosen facility, or else at the first one of the chosen place. */
export const getFirstRegion = ({ badgesOf, isAnyOf, selectedOf }: Filter) => {
  // While any place will do, the offered facilities are passed over, and without a chosen facility
  // the map opens at the default position.
  const offered = isAnyOf(Filters.LOCATION) ? [] : badgesOf(Filters.FACILITIES);
  const [facility] = [...selectedOf(Filters.FACILITIES), ...offered];
  const capital = { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE };
  // The facility is undefined when both lists are empty, and its address may lack a position; both
  // cases fall back to the default.
  return getRegionAround(hasPosition(facility?.address) ? facility.address : capital);
};
