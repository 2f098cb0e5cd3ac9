import { toCalendarFile } from "app/platform/calendarFile";

test("a visit stands in the calendar at its Polish time, wherever the patient is", () => {
  const file = toCalendarFile({
    title: "Kardiolog, kontrola",
    startDate: "2027-07-15T08:00:00",
    endDate: "2027-07-15T09:00:00+02:00",
  });
  expect(file.split("\r\n")).toEqual(
    expect.arrayContaining(["DTSTART:20270715T060000Z", "DTEND:20270715T070000Z", "SUMMARY:Kardiolog\\, kontrola"]),
  );
});
