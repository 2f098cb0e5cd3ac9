import { fireEvent, render, screen } from "@testing-library/react-native";
import { parseISODate } from "app/core/helpers/dates";
import { TimeModal } from "app/search/components/TimeModal";

const own = { id: 6, title: "", timeRange: { start: "08:00", end: "12:00" }, customType: true };

/** Sets the clocks of the start and the end, in this order; nothing leaves one as it is. */
const setClocks = async (times: (string | undefined)[]) => {
  for (const [position, time] of times.entries()) {
    const clock = screen.container.queryAll(({ type }) => type === "Clock")[position];
    if (time) await fireEvent(clock, "confirm", parseISODate(`2027-07-01T${time}`));
  }
};

test.each([
  ["the end of the day goes with a start", undefined, ["09:05"], "09:05 - 23:59"],
  ["the end is chosen too", undefined, ["09:05", "18:30"], "09:05 - 18:30"],
  ["the end that was chosen before stays", own, ["09:05"], "09:05 - 12:00"],
])("asks for hours: %s", async (_, customTimeFilter, times, title) => {
  const submit = jest.fn();
  await render(<TimeModal show customTimeFilter={customTimeFilter} onPressCancel={jest.fn()} onPressSubmit={submit} />);
  await setClocks(times);
  await fireEvent.press(screen.getByText("Wybierz"));
  const [start, end] = title.split(" - ");
  expect(submit.mock.calls).toEqual([[expect.objectContaining({ title, timeRange: { start, end } })]]);
});

test("hours that don't end after they begin can't be chosen until they are put right", async () => {
  const submit = jest.fn();
  await render(<TimeModal show onPressCancel={jest.fn()} onPressSubmit={submit} />);
  for (const end of ["09:00", "12:00"]) {
    await setClocks(["12:00", end]);
    expect(screen.getByText("Wybrano nieprawidłowy przedział czasu")).toBeTruthy();
    await fireEvent.press(screen.getByText("Wybierz"));
  }
  expect(submit).not.toHaveBeenCalled();
  await setClocks([undefined, "12:30"]);
  await fireEvent.press(screen.getByText("Wybierz"));
  expect(submit).toHaveBeenCalled();
});
