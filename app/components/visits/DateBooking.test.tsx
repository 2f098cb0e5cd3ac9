import { act, render, screen } from "@testing-library/react-native";
import { DateBooking } from "app/components/visits/DateBooking";

test("tomorrow's visit is today's after midnight", async () => {
  jest.useFakeTimers({ now: new Date("2027-03-10T22:30:00Z") });
  await render(<DateBooking date="2027-03-11T09:00:00" />);
  expect(screen.getByText("jutro")).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(30 * 60_000));
  expect(screen.getByText("dzisiaj")).toBeTruthy();
  jest.useRealTimers();
});
