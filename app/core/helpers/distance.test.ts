import { calculateDistance, convertDistance } from "app/core/helpers/distance";

test("measures the way between two places", () => {
  const warsaw = { latitude: 52.2328966, longitude: 21.0170486 };
  expect(calculateDistance(warsaw, warsaw)).toBe(0);
  expect(calculateDistance(warsaw, { ...warsaw, latitude: warsaw.latitude + 1 })).toBe(111_190);
  expect(calculateDistance(warsaw, { latitude: 50.0614, longitude: 19.9366 })).toBeCloseTo(252_500, -4);
});

test.each([
  [0, "0 m"],
  [1000, "1000 m"],
  [1001, "1.0 km"],
  [1049, "1.0 km"],
  [1050, "1.1 km"],
  [1250, "1.3 km"],
  [Number.NaN, undefined],
])("writes %p metres", (metres, expected) => expect(convertDistance(metres)).toBe(expected));
