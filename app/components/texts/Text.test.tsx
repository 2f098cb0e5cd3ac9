import { fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { Text, type TextProps } from "app/components/texts/Text";
import { presets, type TextPreset } from "app/components/texts/textPresets";

test.each<[string, TextProps, string]>([
  ["a key before a ready text", { tx: "common.yes", text: "gotowy", children: "dziecko" }, "Tak"],
  ["a ready text for an unknown key", { tx: "common.unknown" as "common.yes", text: "gotowy" }, "gotowy"],
  ["its children when there is neither", { text: "", children: "dziecko" }, "dziecko"],
])("shows %s", async (_, props, expected) => {
  await render(<Text {...props} />);
  expect(screen.getByText(expected)).toBeTruthy();
});

test.each<[string, TextPreset, object]>([
  ["its preset", "tiny", presets.tiny],
  ["the regular look for a name of another table", "primary" as TextPreset, presets.regular],
])("takes %s, under the caller's own style", async (_, preset, expected) => {
  await render(<Text preset={preset} text="a" style={{ color: "red" }} />);
  expect(StyleSheet.flatten(screen.getByText("a").props.style)).toEqual({ ...expected, color: "red" });
});

test("a link answers Android's switches and voices, which press no place", async () => {
  const press = jest.fn();
  await render(<Text text="Anuluj" onPress={press} />);
  const link = screen.getByRole("link");
  expect(link.props.accessibilityActions).toEqual([{ name: "activate" }]);
  await fireEvent(link, "accessibilityAction", { nativeEvent: { actionName: "activate" } });
  expect(press).toHaveBeenCalledTimes(1);
});
