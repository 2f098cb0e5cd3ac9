import { fireEvent, render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";

const pressed: string[] = [];
const draw = () =>
  render(
    <View>
      {["Dalej", "Pomiń"].map((name) => (
        <Touchable key={name} onPress={() => pressed.push(name)}>
          <Text text={name} />
        </Touchable>
      ))}
    </View>,
  );

let start = 0;
beforeEach(() => {
  start += 10_000;
  pressed.length = 0;
});

const place = { pageX: 180, pageY: 600 };
const mouse = { ...place, pointerType: "mouse" };

test.each([
  ["a finger's second half on what has come instead", "Pomiń", 200, place, {}, false],
  ["a finger's second half on the same thing", "Dalej", 200, place, {}, true],
  ["a later tap", "Pomiń", 400, place, {}, true],
  ["a quick tap elsewhere", "Pomiń", 200, place, { pageY: 560 }, true],
  ["a mouse's double click", "Pomiń", 450, mouse, { detail: 2 }, false],
  ["a mouse's new click", "Pomiń", 200, mouse, { detail: 1 }, true],
  ["a screen reader's press", "Pomiń", 100, {}, {}, true],
])("after a press, %s counts or not", async (_, name, delay, first, change, counts) => {
  await draw();
  await fireEvent.press(screen.getByText("Dalej"), { nativeEvent: { ...first, timestamp: start } });
  await fireEvent.press(screen.getByText(name), { nativeEvent: { ...first, ...change, timestamp: start + delay } });
  expect(pressed).toEqual(counts ? ["Dalej", name] : ["Dalej"]);
});
