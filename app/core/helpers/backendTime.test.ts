import { backendNow, learnBackendTime } from "app/core/helpers/backendTime";

const NOON = 1_800_000_000_000;
const tokenOf = (time: number) => `head.${btoa(JSON.stringify({ iat: Math.floor(time / 1000) }))}.signature`;

/** The phone shows noon when the answer comes; the token was issued halfway. */
const receive = (tookMs: number, phoneIsAheadBy: number) => {
  jest.setSystemTime(NOON);
  learnBackendTime(tokenOf(NOON - tookMs / 2 - phoneIsAheadBy), NOON - tookMs);
  return (NOON - backendNow().getTime()) / 1000;
};

beforeAll(() => jest.useFakeTimers());

test("the backend's time is learnt from new tokens, and kept through slow answers", () => {
  expect(backendNow().getTime()).toBe(Date.now());
  expect(receive(100, 0)).toBe(0);
  expect(receive(59_000, 0)).toBe(0);
  expect(receive(100, 20 * 60_000)).toBeCloseTo(20 * 60, 0);
  expect(receive(59_000, 20 * 60_000)).toBeCloseTo(20 * 60, 0);
  expect(receive(100, -3 * 60_000)).toBeCloseTo(-3 * 60, 0);
  learnBackendTime("no.token", NOON);
  expect(receive(100, 0)).toBeCloseTo(0, 0);
});

test("a renewed token that repeats when the patient signed in tells nothing, whatever the phone's clock shows", () => {
  const HALF_AN_HOUR = 30 * 60_000;
  for (const phoneIsAheadBy of [0, 3 * 3_600_000, -3 * 3_600_000]) {
    receive(100, phoneIsAheadBy);
    jest.setSystemTime(NOON + HALF_AN_HOUR);
    learnBackendTime(tokenOf(NOON - 50 - phoneIsAheadBy), NOON + HALF_AN_HOUR - 100);
    const isAheadBy = Date.now() - backendNow().getTime();
    expect(Math.abs(isAheadBy - phoneIsAheadBy)).toBeLessThan(1000);
  }
});
