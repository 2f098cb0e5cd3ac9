import { fireEvent, render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { InfolineNumber } from "app/components/texts/InfolineNumber";

test("a press on the infoline's number calls it", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await render(<InfolineNumber />);
  await fireEvent.press(screen.getByRole("link"));
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^tel:\+?\d{9,}$/));
});
