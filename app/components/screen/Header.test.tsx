import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Header } from "app/components/screen/Header";
import { type HeaderOptions, Screen } from "app/components/screen/Screen";
import { Icons } from "app/core/icons/Icons";

test.each<[string, HeaderOptions, string[]]>([
  [
    "its own component first",
    { customRightComponent: <Text>własny</Text>, rightIcon: Icons.SHARE, rightText: "Zapisz" },
    ["własny"],
  ],
  [
    "an icon before a text",
    { rightIcon: Icons.SHARE, rightText: "Zapisz", rightButtonHidden: true },
    ["Udostępnij plik"],
  ],
  ["a text", { rightText: "Zapisz" }, ["Zapisz"]],
  ["no text that is hidden", { rightText: "Zapisz", rightButtonHidden: true }, []],
])("a screen's header shows %s", async (_, options, expected) => {
  await render(<Screen headerOptions={{ ...options, onRightPress: () => {} }} />);
  const isShown = (words: string) => screen.queryByText(words) ?? screen.queryByLabelText(words);
  expect(["własny", "Udostępnij plik", "Zapisz"].filter(isShown)).toEqual(expected);
});

test("the way back is there unless it is hidden", async () => {
  const onLeftPress = jest.fn();
  const { rerender } = await render(<Screen headerOptions={{ onLeftPress }} />);
  await fireEvent.press(screen.getByLabelText("Wróć"));
  expect(onLeftPress).toHaveBeenCalledTimes(1);
  await rerender(<Screen headerOptions={{ onLeftPress, hideBackIcon: true }} />);
  expect(screen.queryByLabelText("Wróć")).toBeNull();
  await rerender(<Header headerType="back" onLeftPress={onLeftPress} />);
  await fireEvent.press(screen.getByLabelText("Wróć"));
  expect(onLeftPress).toHaveBeenCalledTimes(2);
});
