/** Runs before each test file, whose clock goes on from the moment at which that of the fake timers begins. */
jest.useFakeTimers();
const start = Date.now();
jest.useRealTimers();

const realNow = Date.now;
const lead = start - realNow();
const now = () => realNow() + lead;

Date.now = now;
globalThis.Date = new Proxy(Date, {
  construct: (RealDate, given, target) => Reflect.construct(RealDate, given.length ? given : [now()], target),
});
