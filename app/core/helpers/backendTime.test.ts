import { backendNow, learnBackendTime } from "app/core/helpers/backendTime";

const NOON = 1_800_000_000_000;
const HOUR = 3_600_000;
const LIFETIME = HOUR / 4;
/** A renewed one may repeat when the first was issued. */
const tokenOf = (time: number, first = time) => {
  const payload = { iat: Math.floor(first / 1000), exp: Math.floor((time + LIFETIME) / 1000) };
  return `head.${btoa(JSON.stringify(payload))}.signature`;
};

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
  for (const phoneIsAheadBy of [0, 3 * HOUR, -3 * HOUR]) {
    receive(100, phoneIsAheadBy);
    jest.setSystemTime(NOON + HOUR / 2);
    const signIn = NOON - 50 - phoneIsAheadBy;
    learnBackendTime(tokenOf(signIn + HOUR / 2, signIn), Date.now() - 100);
    const isAheadBy = Date.now() - backendNow().getTime();
    expect(Math.abs(isAheadBy - phoneIsAheadBy)).toBeLessThan(1000);
  }
});

test("a phone whose clock is set ahead learns it from a renewed token that seems to have run out", () => {
  receive(100, 0);
  for (const hours of [1, 2]) {
    jest.setSystemTime(NOON + hours * HOUR);
    learnBackendTime(tokenOf(NOON, NOON - 50), Date.now() - 100);
    expect(Math.abs(backendNow().getTime() - NOON)).toBeLessThan(2000);
  }
});
