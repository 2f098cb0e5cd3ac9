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

const MARKER_WIDTH = 100;
const PIN_SIZE = 45;
/** Of two lines. Larger letters make for more lines, too. */
const NAME_HEIGHT = 36;

/** Pins in a town stand so close that their names would cover each other: tells whose name gives way. */
export const findCoveredNames = (places: Place[], zoom: number, fontScale = 1): Set<number> => {
  const nameHeight = NAME_HEIGHT * fontScale ** 2;
  const markers = places.flatMap(({ id, address }) => {
    if (!hasPosition(address)) return [];
    const { x, y } = project(address.latitude, address.longitude, zoom);
    const top = y - (PIN_SIZE + nameHeight) / 2;
    const bottom = top + PIN_SIZE;
    const pin: Box = { left: x - PIN_SIZE / 3, right: x + PIN_SIZE / 3, top, bottom };
    const name: Box = {
      left: x - MARKER_WIDTH / 2,
      right: x + MARKER_WIDTH / 2,
      top: bottom,
      bottom: bottom + nameHeight,
    };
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
