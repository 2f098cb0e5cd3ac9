import { findCoveredNames } from "app/components/map/findCoveredNames";

const place = (id: number, latitude: number, longitude: number) => ({ id, address: { latitude, longitude } }) as never;

const warsaw = [place(1, 52.23, 21.01), place(2, 52.231, 21.012), place(3, 52.27, 21.01)];

test.each([
  ["in the town, one of two neighbours gives way", 12, warsaw, [2]],
  ["in the street, each has room", 18, warsaw, []],
  ["from afar, one name stands for the town", 6, warsaw, [2, 3]],
  ["at one address, one name is read", 18, [place(1, 52.23, 21.01), place(2, 52.23, 21.01)], [2]],
])("%s", (_, zoom, places, expected) => {
  expect([...findCoveredNames(places, zoom)]).toEqual(expected);
});
