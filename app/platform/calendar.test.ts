import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from "expo-calendar/legacy";
import { addCalendarEvent } from "app/platform/calendar";

jest.mock("expo-calendar/legacy", () => ({
  requestCalendarPermissionsAsync: jest.fn(async () => ({ granted: true })),
  createEventInCalendarAsync: jest.fn(async () => ({})),
}));

const visit = { title: "Wizyta", startDate: "2027-03-01T08:00:00", endDate: "2027-03-01T08:20:00" };

test("a visit stands in the phone's calendar at its time in Poland, if the patient lets it", async () => {
  expect(await addCalendarEvent(visit)).toBe(true);
  const [[event]] = jest.mocked(createEventInCalendarAsync).mock.calls;
  expect(event).toMatchObject({
    startDate: new Date("2027-03-01T07:00:00Z"),
    endDate: new Date("2027-03-01T07:20:00Z"),
  });
  jest.mocked(requestCalendarPermissionsAsync).mockResolvedValueOnce({ granted: false } as never);
  expect(await addCalendarEvent(visit)).toBe(false);
  expect(createEventInCalendarAsync).toHaveBeenCalledTimes(1);
});
