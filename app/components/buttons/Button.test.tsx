import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Button } from "app/components/buttons/Button";
import { ButtonHint } from "app/components/buttons/ButtonHint";

test.each([
  ["succeeds", (end: { resolve: () => void; reject: (error: Error) => void }) => end.resolve()],
  ["fails", (end: { resolve: () => void; reject: (error: Error) => void }) => end.reject(new Error("no network"))],
])("a second press starts nothing until the first one's work %s", async (_, finish) => {
  const works: { resolve: () => void; reject: (error: Error) => void }[] = [];
  const pay = jest.fn(() => {
    const work = new Promise<void>((resolve, reject) => works.push({ resolve, reject }));
    work.catch(() => {});
    return work;
  });
  await render(<ButtonHint text="Zapłać" onPress={pay} />);
  await fireEvent.press(screen.getByText("Zapłać"));
  await fireEvent.press(screen.getByText("Zapłać"));
  expect(pay).toHaveBeenCalledTimes(1);
  expect(screen.getByRole("button", { busy: true })).toBeTruthy();
  await act(async () => finish(works[0]));
  await fireEvent.press(screen.getByText("Zapłać"));
  expect(pay).toHaveBeenCalledTimes(2);
});

test("while loading it still takes presses, unless it is disabled too", async () => {
  const press = jest.fn();
  const { rerender } = await render(<Button text="Dalej" isLoading onPress={press} />);
  await fireEvent.press(screen.getByRole("button"));
  await rerender(<Button text="Dalej" isLoading disabled onPress={press} />);
  await fireEvent.press(screen.getByRole("button"));
  expect(press).toHaveBeenCalledTimes(1);
});

test("an unavailable button tells why, but not while it is loading", async () => {
  const [onPress, onPressHint] = [jest.fn(), jest.fn()];
  const why = "Dlaczego ta opcja jest niedostępna?";
  const { rerender } = await render(<ButtonHint text="Zapłać" onPress={onPress} onPressHint={onPressHint} />);
  await fireEvent.press(screen.getByText("Zapłać"));
  await fireEvent.press(screen.getByLabelText(why));
  expect([onPress.mock.calls.length, onPressHint.mock.calls.length]).toEqual([0, 1]);
  await rerender(<ButtonHint text="Zapłać" isLoading onPressHint={onPressHint} />);
  expect(screen.queryByLabelText(why)).toBeNull();
});
