import type { Api } from "app/api/api";
import { asIs, create, get, post, raw } from "app/api/calls";
import { connect, signIn, type TestSession } from "app/api/testing";
import { backendNow } from "app/core/helpers/backendTime";
import { delay } from "app/core/helpers/timing";
import { beginOpening } from "app/platform/systemWindow";
import { demoAccounts } from "backend/data/demoAccounts";
import { type RunningBackend, startBackend } from "backend/startBackend";

let server: RunningBackend;
let api: Api;
let session: TestSession;

beforeAll(async () => {
  server = await startBackend();
});
afterAll(() => server.close());
beforeEach(() => {
  server.backend.reset();
  ({ api, session } = connect(server));
});

const signInWithExpiredToken = () => {
  server.backend.tokens.lifetimes.access = 5;
  signIn(server, session);
  server.backend.tokens.lifetimes.access = 900;
};

const getContracts = () => get(api.mainClient, "/Contracts", asIs<unknown[]>);
const requestsTo = (path: string) => server.backend.requests.entries.filter((request) => request.path === path);
const bearersTo = (path: string) => requestsTo(path).map(({ headers }) => headers.authorization);
const untilReceived = async (path: string) => {
  while (requestsTo(path).length === 0) await delay(5);
};

describe("an expired token", () => {
  beforeEach(() => {
    server.backend.faults.add({ path: "/Contracts", body: [] });
    signInWithExpiredToken();
  });

  test("is renewed once for five calls", async () => {
    server.backend.faults.add({ path: "/auth/refresh", delayMs: 100 });
    const expired = session.token;
    await Promise.all([1, 2, 3, 4, 5].map(getContracts));

    expect(requestsTo("/auth/refresh")).toHaveLength(1);
    expect(session.token).not.toBe(expired);
    expect(bearersTo("/Contracts")).toEqual(Array(5).fill(`Bearer ***${session.token.slice(-4)}`));
    expect(session.logouts).toEqual([]);
  });

  test.each([
    ["in the backend's words", { status: 401, body: { message: "Unauthorized" } }],
    ["without a word", { status: 403 }],
    ["in spite of tokens", { status: 400, body: { accessToken: "a.b.c", refreshToken: "d.e.f" } }],
  ])("ends the session for safety when the renewal is refused %s", async (_, fault) => {
    server.backend.faults.add({ path: "/auth/refresh", ...fault });
    const calls = await Promise.allSettled([getContracts(), getContracts()]);

    expect(calls.map((call) => call.status === "rejected" && call.reason.message)).toEqual(["canceled", "canceled"]);
    expect(session).toMatchObject({ token: "", refreshToken: "", logouts: [true] });
    expect(requestsTo("/Contracts")).toEqual([]);
  });

  test.each([
    ["without tokens", { body: {} }, true],
    ["by a server that is down", { status: 503 }, true],
    ["with a gateway's page", { status: 401, body: "<html>Hotel</html>", contentType: "text/html" }, true],
    ["not at all", { cut: true }, false],
  ])("ends a session that has run out when the renewal is answered %s: %s", async (_, fault, isEnded) => {
    server.backend.tokens.lifetimes.refresh = -1;
    signInWithExpiredToken();
    server.backend.faults.add({ path: "/auth/refresh", ...fault });
    await getContracts().catch(() => {});
    expect(session.logouts).toEqual(isEnded ? [true] : []);
  });

  test.each([
    ["cut", { cut: true }],
    ["never answered", { delayMs: 500 }],
    ["answered by a server that is down", { status: 503, body: { message: "Service Unavailable" } }],
    ["answered by one that names a refusal, too", { status: 500, body: 'Error: {"message":"Unauthorized"}' }],
    ["too slow for a gateway", { status: 408 }],
    ["one of too many", { status: 429, body: { message: "Too many requests" } }],
    ["answered by a gateway's page", { status: 403, body: "\n<!doctype html>Dostęp", contentType: "text/html" }],
    ["answered with a maintenance page", { body: "<html>Przerwa</html>", contentType: "text/html" }],
    ["answered without a token", { body: {} }],
  ])("is kept, unsent, while the renewal is %s, and renewed by the next call", async (_, fault) => {
    ({ api, session } = connect(server, 100));
    signInWithExpiredToken();
    const { token } = session;
    server.backend.faults.add({ path: "/auth/refresh", times: 1, ...fault });
    const calls = await Promise.allSettled([getContracts(), getContracts()]);

    const lost = "cannot-connect";
    expect(calls.map((call) => call.status === "rejected" && call.reason.message)).toEqual([lost, lost]);
    expect(session).toMatchObject({ token, logouts: [] });
    expect(requestsTo("/Contracts")).toEqual([]);
    await getContracts();
    expect(bearersTo("/Contracts")).toEqual([`Bearer ***${session.token.slice(-4)}`]);
  });

  test.each(["proxyClient", "pdfClient"] as const)("is renewed before a call of the %s", async (client) => {
    server.backend.faults.add({ path: "/pdf/v1/filler", body: {} });
    const expired = session.token;
    await raw.post(api[client], "/pdf/v1/filler", {});
    expect(bearersTo("/pdf/v1/filler")).toEqual([`Bearer ***${session.token.slice(-4)}`]);
    expect(session.token).not.toBe(expired);
  });

  test("keeps the refresh token when the renewal brings no new one", async () => {
    const { refreshToken } = session;
    server.backend.faults.add({ path: "/auth/refresh", body: { accessToken: "new.access.token" } });
    await getContracts();
    expect(session).toMatchObject({ token: "new.access.token", refreshToken });
  });

  test.each([
    ["a sign-out", () => session.logout(), "", []],
    ["a sign-in of somebody else", () => session.updateUserAccount("her.access.token", "hers"), "her.access.token", []],
  ])("stays as it is when %s overtakes the renewal", async (_, change, token) => {
    for (const answer of [{}, { status: 401 }]) {
      server.backend.reset();
      signInWithExpiredToken();
      session.logouts = [];
      server.backend.faults.add({ path: "/auth/refresh", delayMs: 100, ...answer });
      const call = getContracts().catch((error) => error.message);
      await untilReceived("/auth/refresh");
      api.cancelPendingRequests();
      change();

      expect(await call).toBe("canceled");
      await delay(150);
      expect(session.token).toBe(token);
      expect(session.logouts).not.toContain(true);
    }
  });

  test.each([
    ["a guest", () => Object.assign(session, { isGuestAccount: true })],
    ["someone without a refresh token", () => Object.assign(session, { refreshToken: "" })],
  ])("is not renewed for %s", async (_, change) => {
    change();
    await getContracts();
    expect(requestsTo("/auth/refresh")).toEqual([]);
  });

  test("is neither renewed for a call that guests make in vain nor sent with it", async () => {
    await raw.get(api.mainClient, "/ForYou/Items", asIs);
    expect(requestsTo("/auth/refresh")).toEqual([]);
    expect(bearersTo("/ForYou/Items")).toEqual([undefined]);
  });
});

describe("an expired token that seems good, as the phone's clock is slow,", () => {
  beforeEach(() => {
    server.backend.tokens.lifetimes.access = -1;
    signIn(server, session);
    server.backend.tokens.lifetimes.access = 900;
    session.isTokenValid = () => true;
  });

  test("is renewed once the backend has refused it, also for a call that learns it later", async () => {
    server.backend.faults.add({ path: "/Contracts", status: 401, delayMs: 100, times: 1 });
    const late = getContracts();
    await untilReceived("/Contracts");
    expect(await Promise.all([getContracts(), getContracts(), late])).toMatchObject(Array(3).fill({ kind: "ok" }));
    expect(requestsTo("/auth/refresh")).toHaveLength(1);
    expect(session.logouts).toEqual([]);
  });

  test.each([
    ["refused", { status: 401 }, [true]],
    ["lost", { cut: true }, []],
    ["answered by a server that is down", { status: 503 }, []],
  ])("ends the session only if it is over: renewal %s", async (_, fault, logouts) => {
    server.backend.faults.add({ path: "/auth/refresh", ...fault });
    await getContracts().catch(() => {});
    expect(session.logouts).toEqual(logouts);
  });

  test("is renewed by the backend where another tab has kept one that has run out, too", async () => {
    const kept = session.token;
    session.token = "an.older.one";
    jest.spyOn(session, "takeNewerSession").mockImplementationOnce(async () => {
      session.token = kept;
      return true;
    });
    expect(await getContracts()).toMatchObject({ kind: "ok" });
    expect(session.logouts).toEqual([]);
  });
});

describe("a 401", () => {
  test.each([
    ["main", "/Bookings", [true]],
    ["main", "/ForYou/Items", []],
    ["proxy", "/booking/v1/trends", []],
  ] as const)("of the %s backend to %s", async (client, path, logouts) => {
    signIn(server, session);
    server.backend.faults.add({ path, status: 401 });
    const call = get(api[`${client}Client`], path, asIs, { id: 1 });
    await expect(call).rejects.toThrow("unauthorized");
    expect(session.logouts).toEqual(logouts);
  });

  test.each(["json", "text", "pdf"] as const)("with a gateway's page in place of %s ends no session", async (reads) => {
    signIn(server, session);
    server.backend.faults.add({ path: "/Bookings", status: 401, body: "<html>Hotel</html>", contentType: "text/html" });
    const call = get(api.mainClient, "/Bookings", asIs, {}, { reads });
    await expect(call).rejects.toThrow("cannot-connect");
    expect(session.logouts).toEqual([]);
  });

  test("to a call of the last session leaves the present one alone", async () => {
    signIn(server, session);
    server.backend.faults.add({ path: "/Facilities", status: 401, delayMs: 100 });
    const search = get(api.mainClient, "/Facilities", asIs).catch((error) => error.message);
    await untilReceived("/Facilities");
    session.logout();
    signIn(server, session, demoAccounts.basic);

    expect(await search).toBe("unauthorized");
    expect(session.token).not.toBe("");
  });

  test("to somebody who registers hides no new account", async () => {
    server.backend.faults.add({ path: "/wk/v1/sso/account-verification", status: 401, body: { results: { id: 7 } } });
    expect(await create(api.proxyClient, "/wk/v1/sso/account-verification", {})).toEqual({ kind: "done", data: 7 });
  });

  test.each([
    ["a guest", true, [true]],
    ["somebody already signed out", false, []],
  ])("to %s", async (_, isGuestAccount, logouts) => {
    session.isGuestAccount = isGuestAccount;
    server.backend.faults.add({ path: "/Bookings", status: 401 });
    await raw.get(api.mainClient, "/Bookings", asIs);
    expect(session.logouts).toEqual(logouts);
  });
});

test("a session ends once, and not before an iPhone can close the windows of its screens", async () => {
  signIn(server, session);
  server.backend.faults.add({ path: "/Bookings", status: 401 });
  const endOpening = beginOpening();
  for (let times = 0; times < 2; times++) await raw.get(api.mainClient, "/Bookings", asIs);
  expect(session.logouts).toEqual([]);
  endOpening();
  expect(session.logouts).toEqual([true]);
});

test("a sign-out for safety cancels what is under way, but not the searches", async () => {
  signIn(server, session);
  for (const path of ["/Bookings", "/Personnel"]) server.backend.faults.add({ path, body: [], delayMs: 300 });
  server.backend.faults.add({ path: "/Declaration", status: 401 });
  const list = raw.get(api.mainClient, "/Bookings", asIs);
  const search = raw.get(api.mainClient, "/Personnel", asIs);
  await untilReceived("/Bookings");
  await raw.get(api.mainClient, "/Declaration", asIs);

  expect((await list).problem).toBe("canceled");
  expect((await search).ok).toBe(true);
});

test("the time is told by a new session, not by a pass for a video visit that may have been issued long ago", async () => {
  const past = `a.${btoa(JSON.stringify({ iat: Date.now() / 1000 - 1200 }))}.c`;
  server.backend.faults.add({ path: "/VideoCall/token", body: { accessToken: past, identity: "Anna" } });
  await post(api.mainClient, "/VideoCall/token");
  expect(Math.abs(backendNow().getTime() - Date.now())).toBeLessThan(60_000);
});

test("no other host gets the session's bearer", async () => {
  signIn(server, session);
  server.backend.faults.add({ path: "/", body: [] });
  await raw.post(api.mainClient, `${server.address}/own`);
  await raw.post(api.mainClient, `${server.address.replace("127.0.0.1", "localhost")}/foreign`);

  expect(bearersTo("/own")).toEqual([`Bearer ***${session.token.slice(-4)}`]);
  expect(bearersTo("/foreign")).toEqual([undefined]);
});
