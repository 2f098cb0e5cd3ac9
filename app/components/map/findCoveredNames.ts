import type { Facility } from "app/core/entities/search";
import { hasPosition } from "app/core/helpers/hasPosition";
import { TILE } from "app/platform/mapTypes";

type Place = Pick<Facility, "id" | "address">;
type Box = { left: number; right: number; top: number; bottom: number };

/** Where a place lies on a map of the whole world, in points. */
const project = (latitude: number, longitude: number, zoom: number) => {
  const world = TILE * 2 ** zoom;
  const sine = Math.sin((latitude * Math.PI) / 180);
  return {
    x: (longitude / 360 + 0.5) * world,
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * world,
  };
};

const areOver = (one: Box, other: Box) =>
  one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;

/** Pins in a town stand so close that their names would cover each other: tells whose name gives way. */
export const findCoveredNames = (places: Place[], zoom: number): Set<number> => {
  const markers = places.flatMap(({ id, address }) => {
    if (!hasPosition(address)) return [];
    const { x, y } = project(address.latitude, address.longitude, zoom);
    const pin: Box = { left: x - 15, right: x + 15, top: y - 40, bottom: y };
    const name: Box = { left: x - 50, right: x + 50, top: y + 4, bottom: y + 40 };
    return [{ id, pin, name }];
  });
  const shown: Box[] = [];
  const covered = new Set<number>();
  for (const { id, name } of markers) {
    const isCovered =
      shown.some((other) => areOver(name, other)) ||
      markers.some(({ id: otherId, pin }) => otherId !== id && areOver(name, pin));
    if (isCovered) covered.add(id);
    else shown.push(name);
  }
  return covered;
};
