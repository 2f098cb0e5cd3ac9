import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ModalWindow } from "app/components/modals/ModalWindow";
import { openSystemWindow } from "app/platform/simulated/iPhoneWindows";
import { coverApp, noticeTouch } from "app/platform/systemWindow";

jest.mock("app/platform/flags", () => ({ ...jest.requireActual("app/platform/flags"), isAndroid: false, isIOS: true }));

beforeEach(() => jest.useFakeTimers());

const Windows = ({ dialog, alert }: { dialog: boolean; alert: boolean }) => (
  <>
    <ModalWindow visible={dialog} label="Pytanie">
      <Text>Dialog</Text>
      <ModalWindow visible label="Lista">
        <Text>Inner</Text>
      </ModalWindow>
    </ModalWindow>
    <ModalWindow visible={alert} label="Uwaga">
      <Text>Alert</Text>
    </ModalWindow>
  </>
);
const shown = () => ["Dialog", "Inner", "Alert"].filter((text) => screen.queryByText(text));
const wait = async (time: number) => {
  for (let passed = 0; passed < time; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
};

// The next test begins once all windows have gone.
afterEach(async () => {
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
});

test("on an iPhone a window opens once the one before has gone, unless it stands inside it", async () => {
  const { rerender } = await render(<Windows dialog alert={false} />);
  await wait(500);
  expect(shown()).toEqual(["Dialog", "Inner"]);
  await rerender(<Windows dialog={false} alert />);
  await wait(300);
  expect(shown()).not.toContain("Alert");
  await wait(800);
  expect(shown()).toEqual(["Alert"]);
  await rerender(<Windows dialog={false} alert={false} />);
  await wait(1500);
  await rerender(<Windows dialog alert={false} />);
  expect(shown()).toEqual(["Dialog", "Inner"]);
});

test("on an iPhone a window opens again once it has closed, and whoever waited longer goes first", async () => {
  const { rerender } = await render(<Windows dialog={false} alert />);
  await rerender(<Windows dialog={false} alert={false} />);
  await wait(100);
  await rerender(<Windows dialog={false} alert />);
  await wait(1500);
  expect(shown()).toEqual(["Alert"]);
  await rerender(<Windows dialog alert />);
  await rerender(<Windows dialog alert={false} />);
  await rerender(<Windows dialog alert />);
  await wait(600);
  expect(shown()).toEqual(["Dialog", "Inner"]);
});

test("on an iPhone a window that the system's own has kept away comes after it", async () => {
  const closeEditor = openSystemWindow();
  await render(<Windows dialog={false} alert />);
  await wait(10_000);
  expect(shown()).toEqual([]);
  closeEditor();
  await wait(3000);
  expect(shown()).toEqual(["Alert"]);
  await wait(10_000);
  expect(shown()).toEqual(["Alert"]);
});

test.each([
  ["has gone", () => {}],
  ["must have gone, as the app is touched", noticeTouch],
])("on an iPhone a window that closes under a picker goes once that %s", async (_, notice) => {
  const { rerender } = await render(<Windows dialog={false} alert />);
  const closePicker = openSystemWindow();
  const choice = Promise.withResolvers<void>();
  coverApp(choice.promise);
  // A double tap.
  noticeTouch();
  await rerender(<Windows dialog alert={false} />);
  await wait(10_000);
  closePicker();
  if (notice === noticeTouch) {
    await wait(500);
    await act(notice);
  } else choice.resolve();
  await wait(1500);
  expect(shown()).toEqual(["Dialog", "Inner"]);
});
