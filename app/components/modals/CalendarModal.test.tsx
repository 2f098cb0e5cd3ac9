import { fireEvent, render, screen } from "@testing-library/react-native";
import { CalendarModal } from "app/components/modals/CalendarModal";
import { CalendarModalLocalStore } from "app/components/modals/CalendarModalLocalStore";
import { getWeeks } from "app/components/modals/monthGrid";

const day = (number: number) => `2027-03-${String(number).padStart(2, "0")}`;

test.each([
  ["one day", [10], true, [10, 0]],
  ["two days", [10, 14], true, [10, 14]],
  ["a later end", [10, 14, 20], true, [10, 20]],
  ["an earlier start, which keeps the end", [10, 14, 8], true, [8, 14]],
  ["the start again, which clears both", [10, 14, 10], true, [0, 0]],
  ["the end again, which clears only the end", [10, 14, 14], true, [10, 0]],
  ["two days where one is wanted", [10, 14], false, [14, 0]],
])("pressing %s", (_, presses, isRange, [start, end]) => {
  const calendar = new CalendarModalLocalStore(isRange, false);
  for (const number of presses) calendar.onDayPress(day(number));
  expect([calendar.startDate, calendar.endDate]).toEqual([start ? day(start) : "", end ? day(end) : ""]);
});

test("marks a range over today, across the change to summer time", () => {
  jest.useFakeTimers({ now: new Date("2027-03-27T23:30:00Z") });
  const calendar = new CalendarModalLocalStore(true, false, { startDate: "2027-03-27", endDate: "2027-03-30" });
  expect(calendar.markedDates).toEqual({
    [day(27)]: "start",
    [day(28)]: "between",
    [day(29)]: "between",
    [day(30)]: "end",
  });
  calendar.clearDates();
  expect(calendar.markedDates).toEqual({ [day(28)]: "today" });
  jest.useRealTimers();
});

test.each([
  ["2027-02-10", 0, 27],
  ["2027-03-31", 0, 30],
  ["2028-02-01", 1, 29],
  ["2027-08-15", 6, 36],
])("the month of %s stands under its weekdays", (date, first, last) => {
  const places = getWeeks(date).flat();
  const filled = places.flatMap((place, index) => (place ? [index] : []));
  expect([filled[0], filled.at(-1)]).toEqual([first, last]);
  expect(places[first]).toBe(`${date.slice(0, 8)}01`);
});

test("hands back the days of an earlier choice, and starts anew after that", async () => {
  const onPressSubmit = jest.fn();
  await render(
    <CalendarModal
      show
      onlyMultiselect
      minDate="2021-03-05"
      maxDate="2022-03-05"
      calendarItem={{ startDate: "2021-03-10T00:00:00.000Z", endDate: "2021-03-14T01:00:00.000Z" }}
      onPressSubmit={onPressSubmit}
      onPressCancel={jest.fn()}
    />,
  );
  await fireEvent.press(screen.getByLabelText("czwartek, 4 marca 2021"));
  await fireEvent.press(screen.getByLabelText("niedziela, 14 marca 2021, ostatni dzień"));
  await fireEvent.press(screen.getByText("Wybierz"));
  expect(onPressSubmit).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText("poniedziałek, 15 marca 2021"));
  await fireEvent.press(screen.getByText("Wybierz"));
  expect(onPressSubmit.mock.calls).toEqual([
    [{ title: "10 - 15 marca 2021", startDate: "2021-03-10T00:00:00.000Z", endDate: "2021-03-15T01:00:00.000Z" }],
  ]);
  await fireEvent.press(screen.getByText("Wybierz"));
  expect(onPressSubmit).toHaveBeenCalledTimes(1);
});

test("opens on the present month, however long its screen has been there", async () => {
  jest.useFakeTimers({ now: new Date("2027-03-31T20:00:00Z") });
  const calendar = (show: boolean) => <CalendarModal show={show} onPressSubmit={jest.fn()} onPressCancel={jest.fn()} />;
  const { rerender } = await render(calendar(false));
  jest.setSystemTime(new Date("2027-04-01T06:00:00Z"));
  await rerender(calendar(true));
  expect(screen.getByText("Kwiecień 2027")).toBeTruthy();
  expect(screen.getByLabelText(/^czwartek, 1 kwietnia 2027, /)).toBeTruthy();
  jest.useRealTimers();
});
