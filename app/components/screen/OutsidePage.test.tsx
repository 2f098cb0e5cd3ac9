import "app/insideParts";
import { render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { OutsidePage } from "app/components/screen/OutsidePage";

test("a page hands over to the state's own app, and stays", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await render(<OutsidePage uri="https://login.example" testID="page" />);
  const { onShouldStartLoadWithRequest: mayLoad } = screen.getByTestId("page").props;
  expect(mayLoad({ url: "https://login.example/next" })).toBe(true);
  expect(openURL).not.toHaveBeenCalled();
  expect(mayLoad({ url: "mobywatel://login?id=1" })).toBe(false);
  expect(openURL).toHaveBeenCalledWith("mobywatel://login?id=1");
});
