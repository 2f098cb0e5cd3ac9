import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { lazyScreen } from "app/components/screen/lazyScreen";

test("a screen whose code didn't arrive can be loaded again", async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error("cut"))
    .mockResolvedValue(() => <Text>Recepty</Text>);
  const Prescriptions = lazyScreen(load);
  await render(<Prescriptions />);
  await fireEvent.press(await screen.findByText("Spróbuj ponownie"));
  expect(await screen.findByText("Recepty")).toBeTruthy();
});
