import type { FilterBadge } from "app/core/entities/search";
import { Day } from "app/core/enums";
import { createScheduleRebookPostRequest } from "app/search/slotRequests";

const NOW = "2027-03-26T09:00:00.000Z";
const badge = (fields: Partial<FilterBadge>): FilterBadge => ({ id: 1, title: "", ...fields });
const booking = { person: { id: 7 }, facility: { id: 3 }, personnel: {}, contract: { id: 0 }, service: { id: 518 } };

beforeAll(() => jest.useFakeTimers({ now: new Date(NOW) }));
afterAll(() => jest.useRealTimers());

// The clocks change on 28 March: a day later is 23 hours later.
test.each([
  ["nothing chosen", [], { startDate: NOW, endDate: undefined, weekDays: [] }],
  [
    "weekdays",
    [badge({ weekDay: Day.MONDAY }), badge({ weekDay: Day.FRIDAY })],
    { startDate: NOW, endDate: undefined, weekDays: ["monday", "friday"] },
  ],
  [
    "one day",
    [badge({ startDate: "2027-03-27T23:00:00.000Z" })],
    { startDate: "2027-03-27T23:00:00.000Z", endDate: "2027-03-28T22:00:00.000Z" },
  ],
  [
    "some days, of which only the Mondays",
    [
      badge({ startDate: "2027-03-31T22:00:00.000Z", endDate: "2027-04-09T22:00:00.000Z" }),
      badge({ weekDay: Day.MONDAY }),
    ],
    { startDate: "2027-03-31T22:00:00.000Z", endDate: "2027-04-10T22:00:00.000Z", weekDays: ["monday"] },
  ],
])("asks for the days that are chosen: %s", (_, date, expected) => {
  const request = createScheduleRebookPostRequest(booking as never, { date, time: [] });
  expect(request).toMatchObject(expected);
});

test("moves a visit within its place and payer, to any doctor if it had none", () => {
  const hours = badge({ timeRange: { start: "16:00", end: "23:59" } });
  const request = createScheduleRebookPostRequest(booking as never, { date: [], time: [hours] });
  expect(request).toMatchObject({ serviceId: 518, facilityId: [3], personnelId: [], contractId: 0, userId: 7 });
  expect(request.timeRanges).toEqual([{ start: "2027-03-26T16:00:00.000Z", end: "2027-03-26T23:59:00.000Z" }]);
});
