import type { Facility } from "app/core/entities/search";
import { calculateDistance, convertDistance, type Position } from "app/core/helpers/distance";
import { hasPosition } from "app/core/helpers/hasPosition";
import { Icons } from "app/core/icons/Icons";

/** In metres: as far as most patients would go for a visit near them. */
const NEARBY = 30_000;

/** The facilities around, or the nearest one where there are none. */
export const nearestOf = (facilities: Facility[], from: Position): Facility[] => {
  const isAround = ({ address }: Facility) => hasPosition(address) && calculateDistance(from, address) <= NEARBY;
  const around = facilities.filter(isAround);
  return around.length > 0 ? around : sortByDistance(facilities, from).slice(0, 1);
};

/** The nearest first, disabled ones after all others. One that nobody has put on the map ends its group. */
export const sortByDistance = (facilities: Facility[], from: Position): Facility[] => {
  const distances = new Map(
    facilities.map(({ id, address }) => [id, hasPosition(address) ? calculateDistance(from, address) : Infinity]),
  );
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

export const withoutDistance = (facilities: Facility[]): Facility[] =>
  facilities.map((facility) => ({ ...facility, titleRightIcon: undefined, titleRightText: undefined }));
