import type { Facility } from "app/core/entities/search";
import { calculateDistance, convertDistance, type Position } from "app/core/helpers/distance";
import { hasPosition } from "app/core/helpers/hasPosition";
import { Icons } from "app/core/icons/Icons";

/** In metres: how much further than to the nearest facility patients would go for a visit near them. */
const DETOUR = 30_000;

const distanceFrom =
  (from: Position) =>
  ({ address }: Facility) =>
    hasPosition(address) ? calculateDistance(from, address) : Infinity;

/** One that nobody has put on the map is as near as the others of its town. */
export const nearestOf = (facilities: Facility[], from: Position): Facility[] => {
  const toDistance = distanceFrom(from);
  const furthest = Math.min(...facilities.map(toDistance)) + DETOUR;
  const isNear = (facility: Facility) => toDistance(facility) <= furthest;
  const towns = new Set(facilities.filter(isNear).map(({ address }) => address.city));
  return facilities.filter(
    (facility) => isNear(facility) || (!hasPosition(facility.address) && towns.has(facility.address.city)),
  );
};

/** The nearest first, disabled ones after all others. One that nobody has put on the map ends its group. */
export const sortByDistance = (facilities: Facility[], from: Position): Facility[] => {
  const toDistance = distanceFrom(from);
  const distances = new Map(facilities.map((facility) => [facility.id, toDistance(facility)]));
  const distanceTo = ({ id }: Facility) => distances.get(id) ?? Infinity;
  return [...facilities]
    .sort(
      (a, b) =>
        Number(Boolean(a.isDisabled)) - Number(Boolean(b.isDisabled)) ||
        (distanceTo(a) === distanceTo(b) ? 0 : distanceTo(a) - distanceTo(b)),
    )
    .map((facility) => {
      const distance = distanceTo(facility);
      const isKnown = distance !== Infinity;
      return {
        ...facility,
        titleRightIcon: isKnown ? Icons.LOCATION : undefined,
        titleRightText: isKnown ? (convertDistance(distance) ?? undefined) : undefined,
      };
    });
};
