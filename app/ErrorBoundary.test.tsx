import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ErrorBoundary } from "app/ErrorBoundary";

let isBroken = true;
const Content = () => {
  if (isBroken) throw new Error("The list has no rows");
  return <Text>Content</Text>;
};

beforeEach(() => {
  isBroken = true;
  jest.spyOn(console, "error").mockImplementation(() => {});
});

test("shows what failed, and starts the interface again", async () => {
  await render(
    <ErrorBoundary catchErrors="always">
      <Content />
    </ErrorBoundary>,
  );
  expect(screen.getByText("Error: The list has no rows")).toBeTruthy();

  isBroken = false;
  await fireEvent.press(screen.getByText("RESET APP"));
  expect(screen.getByText("Content")).toBeTruthy();
});

test("leaves the failure to the platform when told to", async () => {
  const drawing = async () =>
    render(
      <ErrorBoundary catchErrors="never">
        <Content />
      </ErrorBoundary>,
    );
  await expect(drawing()).rejects.toThrow("The list has no rows");
});
