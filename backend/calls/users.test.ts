import { demoAccounts } from "../data/demoAccounts.ts";
import { makePesel } from "../data/identityNumbers.ts";
import { startTestClient } from "../testClient.ts";

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(() => client.send("POST", "/control/reset"));
afterAll(() => client.close());

const signIn = async (account: { email: string; password: string }) => {
  const { accessToken, userId } = await client.signIn(account);
  const send = (method: string, path: string, body?: unknown) => client.send(method, path, body, accessToken);
  return { userId, send, profile: async () => (await send("GET", `/Users?id=${userId}`)).body.results[0] };
};

test("tokens live as long as ordered, are renewed, and end when revoked", async () => {
  await client.send("POST", "/control/tokens", { lifetimeSeconds: -1 });
  const { accessToken, refreshToken, userId } = await client.signIn(demoAccounts.full);
  const read = async (token: string) => (await client.send("GET", `/Users?id=${userId}`, undefined, token)).status;
  expect(await read(accessToken)).toBe(401);

  await client.send("POST", "/control/tokens", { lifetimeSeconds: 60 });
  const renewed = (await client.send("PUT", "/auth/refresh", undefined, refreshToken)).body;
  expect(await read(renewed.accessToken)).toBe(200);
  expect(await read(renewed.refreshToken)).toBe(401);

  await client.send("POST", "/control/tokens", { revoke: demoAccounts.full.email });
  expect(await read(renewed.accessToken)).toBe(401);
  expect((await client.send("PUT", "/auth/refresh", undefined, renewed.refreshToken)).status).toBe(401);
});

test("nobody reaches another patient's data", async () => {
  const { userId } = await signIn(demoAccounts.full);
  const other = await signIn(demoAccounts.basic);
  for (const [method, path, body] of [
    ["GET", `/Users?id=${userId}`],
    ["DELETE", `/Users?id=${userId}`],
    ["PUT", "/Users", { id: userId, phone: "111222333" }],
    ["GET", `/UsersStorage?id=${userId}`],
  ] as const) {
    expect((await other.send(method, path, body)).status).toBe(403);
  }
  expect((await other.send("GET", "/Bookings?userId=10401")).body.results).toEqual([]);
});

test("a child joins the account, can be changed and leaves it", async () => {
  const { profile, send } = await signIn(demoAccounts.basic);
  const { email } = await profile();
  const place = { id: 1, name: "Góra" };
  const places = { voivodeship: place, county: place, municipality: place, city: place };
  const territory = { ...places, street: { name: "", local1: "7", local2: "" }, code: "05-530" };
  const child = {
    email,
    firstName: "Maja",
    lastName: "Nowak",
    pesel: makePesel(new Date("2024-05-06"), 1122),
    document: { type: "None" },
    territory,
    consentTypes: [],
    subAccount: true,
  };
  expect((await send("POST", "/Users", child)).status).toBe(200);
  expect((await send("POST", "/Users", child)).status).toBe(409);
  const [{ id }] = (await profile()).linkedAccounts;
  const moved = { ...territory, code: "00-123", city: { id: 918123, name: "Warszawa" } };
  await send("PUT", "/Users", { id, territory: moved });
  expect((await profile()).linkedAccounts).toMatchObject([{ firstName: "Maja", subAccount: true, territory: moved }]);
  await send("DELETE", `/Users?id=${id}`);
  expect((await profile()).linkedAccounts).toEqual([]);
});

test("contact data of another account can't be taken over", async () => {
  const { userId, send, profile } = await signIn(demoAccounts.basic);
  expect((await send("PUT", "/Users", { id: userId, email: demoAccounts.full.email })).status).toBe(409);
  expect((await send("PUT", "/Users", { id: userId, phone: "501200301" })).status).toBe(409);
  expect(
    (await send("PUT", "/Users", { id: userId, consentTypes: [{ id: 99, agree: true }] })).body.errors,
  ).toBeTruthy();
  expect(await profile()).toMatchObject({ email: demoAccounts.basic.email, phone: "602300402" });
});

test("a deleted account can't be used any more", async () => {
  const { userId, send } = await signIn(demoAccounts.basic);
  expect((await send("DELETE", `/Users?id=${userId}`)).status).toBe(204);
  expect((await send("GET", `/Users?id=${userId}`)).status).toBe(401);
  expect(await client.signIn(demoAccounts.basic)).toEqual({ message: "Unauthorized" });
});

test("visits page in order: planned ones earliest first, past ones newest first", async () => {
  const { send } = await signIn(demoAccounts.full);
  const list = async (query: string) => (await send("GET", `/Bookings?${query}`)).body;
  const times = ({ results }: { results: { startTime: string }[] }) => results.map(({ startTime }) => startTime);

  const planned = times(await list("status=Planned&limit=100&offset=0"));
  expect(planned).toEqual([...planned].sort());
  const past = await list("status=Archived&archivalType=None&limit=100&offset=0");
  expect(times(past)).toEqual(times(past).sort().reverse());
  const second = await list("status=Archived&archivalType=None&limit=12&offset=12");
  expect(second).toEqual({ results: past.results.slice(12, 24), total: past.results.length });
  expect(second.results.length).toBeGreaterThan(0);
});
