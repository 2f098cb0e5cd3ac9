import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ModalWindow } from "app/components/modals/ModalWindow";

jest.mock("app/platform/flags", () => ({ ...jest.requireActual("app/platform/flags"), isAndroid: false, isIOS: true }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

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
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

test("on an iPhone a window opens once the one before has gone, unless it stands inside it", async () => {
  const { rerender } = await render(<Windows dialog alert={false} />);
  expect(shown()).toEqual(["Dialog", "Inner"]);
  await rerender(<Windows dialog={false} alert />);
  await wait(300);
  expect(shown()).not.toContain("Alert");
  await wait(300);
  expect(shown()).toEqual(["Alert"]);
  await rerender(<Windows dialog={false} alert={false} />);
  await wait(600);
  await rerender(<Windows dialog alert={false} />);
  expect(shown()).toEqual(["Dialog", "Inner"]);
});
