import { render, screen } from "@testing-library/react-native";
import { Touchable, type TouchableProps } from "app/components/buttons/Touchable";

jest.mock("app/platform/flags", () => ({ ...jest.requireActual("app/platform/flags"), isAndroid: false, isIOS: true }));

test.each<[string, TouchableProps, object]>([
  [
    "a tick, as a switch",
    { accessibilityRole: "checkbox", "aria-checked": false },
    { role: "switch", state: { checked: false } },
  ],
  [
    "an answer, as a selected button",
    { accessibilityRole: "radio", "aria-checked": true },
    { role: "button", state: { selected: true } },
  ],
  ["what is folded up", { "aria-expanded": false }, { role: "button", state: {}, text: "zwinięte" }],
  [
    "what is at work",
    { "aria-expanded": true, "aria-busy": true },
    { role: "button", state: {}, text: "rozwinięte, proszę czekać" },
  ],
])("an iPhone is told in words that it has in Polish: %s", async (_, props, expected) => {
  await render(<Touchable testID="it" {...props} />);
  const { accessibilityRole: role, accessibilityState: state, accessibilityValue } = screen.getByTestId("it").props;
  expect({ role, state, text: accessibilityValue?.text }).toEqual(expected);
});
