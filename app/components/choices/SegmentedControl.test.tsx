import { fireEvent, render, screen } from "@testing-library/react-native";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { typography } from "app/core/theme/typography";

const values = ["Konsultacje", "Badania", "Szczepienia", "Recepty"].map((label, id) => ({ label, value: { id } }));

test.each([false, true])("a press reports the tab, also the chosen one (grid: %s)", async (gridMode) => {
  const onChange = jest.fn();
  const onValueChange = jest.fn();
  await render(<SegmentedControl {...{ values, gridMode, onChange, onValueChange }} selectedIndex={3} />);
  await fireEvent.press(screen.getByText("Recepty"));
  expect(onChange).toHaveBeenCalledWith({ nativeEvent: { value: values[3], selectedSegmentIndex: 3 } });
  expect(onValueChange).toHaveBeenCalledWith(values[3]);
  expect(screen.getByRole("button", { selected: true })).toHaveTextContent("Recepty");
  expect(screen.getByText("Badania")).toHaveStyle({ fontFamily: typography.regular });
});

test("tabs that are off report nothing", async () => {
  const onChange = jest.fn();
  await render(<SegmentedControl values={values} enabled={false} onChange={onChange} />);
  await fireEvent.press(screen.getByText("Badania"));
  expect(onChange).not.toHaveBeenCalled();
});

test("a highlight lies under the chosen tab, and only then", async () => {
  const layout = { nativeEvent: { layout: { width: 400, height: 46, x: 0, y: 0 } } };
  const { rerender } = await render(<SegmentedControl testID="tabs" values={values} selectedIndex={2} />);
  await fireEvent(screen.getByTestId("tabs"), "layout", layout);
  expect(screen.getByTestId("segmentsHighlight")).toHaveStyle({ width: 96 });
  await rerender(<SegmentedControl testID="tabs" values={values} selectedIndex={null} />);
  expect(screen.queryByTestId("segmentsHighlight")).toBeNull();
});
