import type { Facility, Service } from "app/core/entities/search";
import { countedAppointmentsText } from "app/search/filters/appointmentsText";
import { hourBadges } from "app/search/filters/daysAndHours";
import { nearestOf, sortByDistance } from "app/search/filters/facilities";
import { servicesOrder } from "app/search/filters/servicesOrder";

test.each([
  [0, "Brak wizyt o wybranych kryteriach"],
  [1, "Pokaż 1 wizytę"],
  [2, "Pokaż 2 wizyty"],
  [5, "Pokaż 5 wizyt"],
  [12, "Pokaż 12 wizyt"],
  [24, "Pokaż 24 wizyty"],
  [100, "Pokaż 100 wizyt"],
  [102, "Pokaż 100+ wizyt"],
])("%i free slots read in good Polish", (total, text) => expect(countedAppointmentsText(total)).toBe(text));

test("the hours to choose from leave no time of the day out", () => {
  const ranges = hourBadges().flatMap(({ timeRange }) => timeRange ?? []);
  expect(ranges.map(({ start }) => start)).toEqual(["00:00", ...ranges.slice(0, -1).map(({ end }) => end)]);
});

const servicesOf = (ids: number[]) => ids.map((id) => ({ id }) as Service);
const visits = (serviceId: number, count: number) => ({ serviceId, dates: Array<string>(count).fill("") });

test("the patient's own services come before those that everybody books, ten in all", () => {
  const services = servicesOf([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
  const userRecent = [visits(7, 1), visits(3, 5), visits(99, 2)];
  const order = servicesOrder(services, { userRecent, trending: [12, 7, 98, 11, 10, 9, 8, 6, 5, 4, 2, 1] });
  expect(order.map(({ id }) => id)).toEqual([3, 7, 12, 11, 10, 9, 8, 6, 5, 4]);
});

const warsaw = { latitude: 52.23, longitude: 21.01 };
const facility = (id: number, latitude?: number, more: Partial<Facility> = {}) =>
  ({ id, title: "", address: { latitude, longitude: latitude && warsaw.longitude }, ...more }) as Facility;

test("the nearest facility comes first, one without a place on the map last, and disabled ones behind", () => {
  const shut = facility(1, warsaw.latitude, { isDisabled: true });
  const sorted = sortByDistance([shut, facility(2), facility(3, 52.33), facility(4, 52.231)], warsaw);
  expect(sorted.map(({ id, titleRightText }) => [id, titleRightText])).toEqual([
    [4, "111 m"],
    [3, "11.1 km"],
    [2, undefined],
    [1, "0 m"],
  ]);
});

test.each([
  ["in a town", 52.23, [1, 2, 3]],
  ["far from any", 50.3, [4]],
])("near me goes on a little from the nearest facility, and takes in all of its town, %s", (_, latitude, expected) => {
  const elsewhere = facility(4, 51.5);
  elsewhere.address.city = "Radom";
  const facilities = [facility(1), facility(2, 52.23), facility(3, 52.4), elsewhere];
  expect(nearestOf(facilities, { ...warsaw, latitude }).map(({ id }) => id)).toEqual(expected);
});
