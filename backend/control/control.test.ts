import { get, type IncomingMessage } from "node:http";
import { demoAccounts } from "../data/demoAccounts.ts";
import { startTestClient } from "../testClient.ts";

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(() => client.send("POST", "/control/reset"));
afterAll(() => client.close());

const version = () => client.send("POST", "/CheckVersion", { currentUserVersion: "1.0.0", platform: "android" });
const order = (fault: object) => client.send("POST", "/control/faults", { path: "/CheckVersion", ...fault });

test.each([
  ["broken JSON", { body: '{"forceUpdate": tr' }, 200, '{"forceUpdate": tr'],
  ["a maintenance page", { status: 503, body: "<h1>Prace</h1>", contentType: "text/html" }, 503, "<h1>Prace</h1>"],
  ["nothing at all", { status: 200 }, 200, ""],
  ["a record", { status: 409, body: { message: "Zajęte" } }, 409, '{"message":"Zajęte"}'],
  ["another method's fault", { method: "GET", status: 500 }, 200, '{"forceUpdate":false}'],
])("answers as ordered: %s", async (_, fault, status, text) => {
  await order(fault);
  expect(await version()).toMatchObject({ status, text });
});

test("browsers get no used connection, on which they would quietly repeat a call that was cut", async () => {
  expect((await version()).headers.connection).toBe("close");
});

test("a fault ends after its number of times, or when faults are cleared", async () => {
  await order({ cut: true, times: 2 });
  await expect(version()).rejects.toThrow();
  await expect(version()).rejects.toThrow();
  expect((await version()).status).toBe(200);

  await order({ status: 500 });
  expect((await version()).status).toBe(500);
  await client.send("DELETE", "/control/faults");
  expect((await version()).status).toBe(200);
});

test("faults reach uploads and outside pages too", async () => {
  await client.send("POST", "/control/faults", { path: "/", status: 503, delayMs: 50 });
  const form = new FormData();
  form.append("files[0]", new File(["%PDF"], "wynik.pdf"));
  const start = Date.now();
  expect((await client.send("POST", "/MyDocuments", form)).status).toBe(503);
  expect((await client.send("GET", "/payment-operator/1")).status).toBe(503);
  expect(Date.now() - start).toBeGreaterThanOrEqual(95);
});

test("a call can be carried out although its answer is lost", async () => {
  const { email } = demoAccounts.full;
  await client.send("POST", "/control/faults", { path: "/Accounts", cut: true, afterwards: true });
  await expect(client.send("OPTIONS", `/Accounts?email=${email}`)).rejects.toThrow();
  expect(await client.lastMail()).toMatchObject({ kind: "passwordReset", to: email });
});

test("the log of requests shows no more than the end of a secret", async () => {
  const { email, password } = demoAccounts.full;
  const { accessToken, userId } = await client.signIn(demoAccounts.full);
  const change = new URLSearchParams({ id: userId, OldPassword: password, NewPassword: "Inne-haslo.2027" });
  await client.send("OPTIONS", `/Users?${change}`, undefined, accessToken);

  const { text, body } = await client.send("GET", "/control/requests");
  expect(body).toMatchObject([
    {
      method: "POST",
      path: "/auth/login",
      body: { username: email, password: `***${password.slice(-4)}` },
      status: 200,
    },
    { method: "OPTIONS", path: "/Users", query: { id: String(userId) }, status: 204 },
  ]);
  for (const secret of [password, "Inne-haslo.2027", accessToken]) expect(text).not.toContain(secret);
});

test("a browser's preflight is answered apart from real OPTIONS calls", async () => {
  const preflight = await client.send("OPTIONS", "/Accounts?email=nikt@example.com", undefined, "", {
    "Access-Control-Request-Method": "OPTIONS",
  });
  expect(preflight.status).toBe(204);
  expect(preflight.headers["access-control-allow-headers"]).toContain("Authorization");
  expect((await client.send("OPTIONS", "/Accounts?email=nikt@example.com")).status).toBe(404);
});

test("a push message reaches a listening device", async () => {
  const device = await new Promise<IncomingMessage>((resolve) => {
    get(`${client.address}/control/push`, resolve);
  });
  const events = device.setEncoding("utf8")[Symbol.asyncIterator]();
  await events.next();
  await client.send("POST", "/control/push", { data: { type: "CONSENT", title: "Zgody" } });
  expect((await events.next()).value).toBe('data: {"type":"CONSENT","title":"Zgody"}\n\n');
  device.destroy();
});
