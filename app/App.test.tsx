import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { App } from "app/App";
import { startTestApp } from "app/startTestApp";

/** A key store that answers when the test lets it. */
jest.mock("app/platform/protectedStorage", () => {
  const reading = Promise.withResolvers<string | null>();
  const { protectedStorage } = jest.requireActual("app/platform/protectedStorage");
  return { protectedStorage: { ...protectedStorage, getItem: () => reading.promise }, answer: reading.resolve };
});
const { answer } = jest.requireMock("app/platform/protectedStorage");

const app = startTestApp();

test("shows nothing before the session has been read back, and then starts once", async () => {
  const calls = () => app.backend.requests.entries.map(({ path }) => path);
  const hideSplashScreen = jest.fn();
  const { rerender } = await render(<App hideSplashScreen={hideSplashScreen} />);
  await waitFor(() => expect(hideSplashScreen).toHaveBeenCalled());
  expect([screen.toJSON(), calls()]).toEqual([null, []]);

  await act(async () => answer(JSON.stringify({ lastLogin: "anna@example.com" })));
  await waitFor(() => expect(screen.getByText("Nie pamiętam hasła")).toBeTruthy());
  await rerender(<App hideSplashScreen={hideSplashScreen} />);
  await waitFor(() => expect(calls().toSorted()).toEqual(["/CheckVersion", "/fcm/v1/deviceTokens"]));
});

test("leads on also after Android has opened its window anew before the old one has gone", async () => {
  const old = await render(<App hideSplashScreen={() => {}} />);
  await render(<App hideSplashScreen={() => {}} />);
  await old.unmount();
  await fireEvent.press(screen.getByText("Nie pamiętam hasła"));
  expect(await screen.findByTestId("EnterEmailScreen")).toBeTruthy();
});
