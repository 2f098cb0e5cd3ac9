/*
 * Checks where the cursor lands once a field has rewritten its text. The first table tries the
 * calculation alone, the second runs the hook on a fake input and looks at whether the cursor is
 * placed at all.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { TextInputChangeEvent, TextInputInstance } from "react-native";
import { findCursor, useSteadyCursor } from "app/components/fields/useSteadyCursor";

/** The line marks the cursor. */
test.each([
  ["a digit taken out of a phone number", "50| 200 300", "502 003 00", "50|2 003 00"],
  ["one put in", "5091| 200 300", "509 120 030 0", "509 1|20 030 0"],
  ["a letter typed into a number", "509x| 200 300", "509 200 300", "509| 200 300"],
  ["a postal code's hyphen deleted", "12|345", "12-345", "12|-345"],
  ["the first digit deleted", "|01 200 300", "012 003 00", "|012 003 00"],
  ["a number typed at its end", "5012|", "501 2", "501 2|"],
  ["a pasted one that loses its prefix", "+48 501200300|", "501 200 300", "501 200 300|"],
])("the cursor keeps its place: %s", (_, typed, shown, expected) => {
  // The bar is taken out of the typed text and its index becomes the cursor. "5091| 200 300" gives
  // cursor 4 with four digits before it, and the fourth digit of "509 120 030 0" ends at 5, behind
  // the added space.
  const cursor = findCursor({ text: typed.replace("|", ""), cursor: typed.indexOf("|") }, shown);
  expect(`${shown.slice(0, cursor)}|${shown.slice(cursor)}`).toBe(expected);
});

test.each([
  ["writes it anew", "501 2", [[5, 5]]],
  ["takes it as it is", "5012", []],
  ["keeps it to itself", undefined, []],
])("the cursor is only placed in a field that %s", async (_, value, places) => {
  const setSelection = jest.fn();
  const input = { current: { setSelection } as unknown as TextInputInstance };
  const { result } = await renderHook(() => useSteadyCursor(input, value));
  // Inside act the new state and its layout effect are done before the calls are counted.
  await act(async () => result.current({ nativeEvent: { text: "5012" } } as TextInputChangeEvent));
  expect(setSelection.mock.calls).toEqual(places);
});
