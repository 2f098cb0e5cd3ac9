import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { type ComponentProps, useState } from "react";
import { PinCodeField } from "app/components/fields/PinCodeField";

const setValue = jest.fn();

const Pin = ({ value: first, ...props }: Partial<ComponentProps<typeof PinCodeField>>) => {
  const [value, keepValue] = useState(first ?? "");
  setValue.mockImplementation(keepValue);
  return <PinCodeField {...props} value={value} setValue={setValue} />;
};

const input = () => screen.getByLabelText("PIN");
const shownTexts = () =>
  screen.queryAllByText(/^[\d*]$/, { includeHiddenElements: true }).map((cell) => cell.children[0]);

beforeEach(() => {
  jest.useFakeTimers();
  setValue.mockReset();
});
afterEach(() => jest.useRealTimers());

test("takes four digits and nothing else", async () => {
  await render(<Pin />);
  await fireEvent.changeText(input(), "1a2-345");
  expect(setValue).toHaveBeenLastCalledWith("1234");
});

test("the next digit starts a new PIN only where the last one is to be typed over", async () => {
  await render(<Pin value="1234" />);
  await fireEvent.changeText(input(), "12345");
  expect(setValue).not.toHaveBeenCalled();
  await screen.rerender(<Pin value="1234" typesOver />);
  await fireEvent.changeText(input(), "12345");
  expect(setValue).toHaveBeenLastCalledWith("5");
});

test("hides the digits until the eye is pressed", async () => {
  await render(<Pin value="1234" />);
  expect(shownTexts()).toEqual(["*", "*", "*", "*"]);
  await fireEvent.press(screen.getByLabelText("Pokaż PIN"));
  expect(shownTexts()).toEqual(["1", "2", "3", "4"]);
  await fireEvent.press(screen.getByLabelText("Ukryj PIN"));
  expect(shownTexts()).toEqual(["*", "*", "*", "*"]);
});

test("without the eye, only a digit just typed can be read, and only for a moment", async () => {
  await render(<Pin value="1" withMask={false} />);
  expect(screen.queryByLabelText("Pokaż PIN")).toBeNull();
  await fireEvent.changeText(input(), "12");
  expect(shownTexts()).toEqual(["*", "2"]);
  await act(async () => jest.advanceTimersByTime(250));
  expect(shownTexts()).toEqual(["*", "*"]);
  await fireEvent.changeText(input(), "1");
  expect(shownTexts()).toEqual(["*"]);
});

test("a press on a cell deletes its digit and those behind it", async () => {
  await render(<Pin value="1234" />);
  await fireEvent(screen.getAllByText("*", { includeHiddenElements: true })[1], "responderRelease");
  expect(setValue).toHaveBeenLastCalledWith("1");
});
