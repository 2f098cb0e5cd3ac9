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
  ["the end goes along with the start", undefined, ["09:05"], "09:05"],
  ["the end is chosen too", undefined, ["09:05", "18:30"], "09:05 - 18:30"],
  ["the end that was chosen before stays", own, ["09:05"], "09:05 - 12:00"],
])("asks for hours: %s", async (_, customTimeFilter, times, title) => {
  const submit = jest.fn();
  await render(<TimeModal show customTimeFilter={customTimeFilter} onPressCancel={jest.fn()} onPressSubmit={submit} />);
  await setClocks(times);
  await fireEvent.press(screen.getByText("Wybierz"));
  const [start, end = start] = title.split(" - ");
  expect(submit.mock.calls).toEqual([[expect.objectContaining({ title, timeRange: { start, end } })]]);
});

test("an end before the start can't be chosen until it is put right", async () => {
  const submit = jest.fn();
  await render(<TimeModal show onPressCancel={jest.fn()} onPressSubmit={submit} />);
  await setClocks(["12:00", "09:00"]);
  expect(screen.getByText("Wybrano nieprawidłowy przedział czasu")).toBeTruthy();
  await fireEvent.press(screen.getByText("Wybierz"));
  expect(submit).not.toHaveBeenCalled();
  await setClocks([undefined, "12:00"]);
  await fireEvent.press(screen.getByText("Wybierz"));
  expect(submit).toHaveBeenCalled();
});
