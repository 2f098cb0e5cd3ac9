import { renderHook } from "@testing-library/react-native";
import { useTokenRefresh } from "app/core/useTokenRefresh";

const NOW = 1_800_000_000;
const tokenFor = (seconds: number) => `head.${btoa(JSON.stringify({ exp: NOW + seconds }))}.signature`;

test.each([
  ["none", "", 0],
  ["one that lasts three minutes more at the check", tokenFor(45 + 180), 0],
  ["one that lasts a second less", tokenFor(45 + 179), 1],
  ["one without an end", `head.${btoa("{}")}.signature`, 0],
])("a screen that stays open renews its token: %s", async (_, token, calls) => {
  jest.useFakeTimers({ now: NOW * 1000 });
  const renew = jest.fn();
  const { unmount } = await renderHook(() => useTokenRefresh(token, renew));
  jest.advanceTimersByTime(45_000);
  expect(renew.mock.calls).toEqual(Array(calls).fill([token]));
  await unmount();
  jest.advanceTimersByTime(90_000);
  expect(renew).toHaveBeenCalledTimes(calls);
  jest.useRealTimers();
});
