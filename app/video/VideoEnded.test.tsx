import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { navigate } from "app/core/navigation/navigationService";
import { VideoEnded } from "app/video/VideoEnded";

jest.mock("app/core/navigation/navigationService", () => ({ navigate: jest.fn() }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(navigate).mockClear();
});
afterEach(() => jest.useRealTimers());

const wait = async (seconds: number) => {
  for (let second = 0; second < seconds; second++) await act(async () => jest.advanceTimersByTime(1000));
};

test("counts down to 0 and leads home a second later, once", async () => {
  await render(<VideoEnded />);
  screen.getByText("Zostaniesz przekierowany za 15 s");
  await wait(15);
  screen.getByText("Zostaniesz przekierowany za 0 s");
  expect(navigate).not.toHaveBeenCalled();
  await wait(5);
  expect(jest.mocked(navigate).mock.calls).toEqual([["BottomTabs"]]);
});

test("whoever has gone home already isn't led there again", async () => {
  const { unmount } = await render(<VideoEnded />);
  await fireEvent.press(screen.getByText("Przejdź do Strefy Pacjenta"));
  await unmount();
  await wait(20);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test("whoever still reads a file above it isn't led away", async () => {
  const { rerender } = await render(<VideoEnded isCovered />);
  await wait(20);
  expect(navigate).not.toHaveBeenCalled();
  await rerender(<VideoEnded />);
  await wait(16);
  expect(navigate).toHaveBeenCalledTimes(1);
});
