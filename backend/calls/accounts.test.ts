import { demoAccounts } from "../data/demoAccounts.ts";
import { makePesel } from "../data/identityNumbers.ts";
import { patientsOnFile } from "../data/patientFiles.ts";
import { startTestClient } from "../testClient.ts";

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(() => client.send("POST", "/control/reset"));
afterAll(() => client.close());

const newcomer = {
  firstName: "Karolina",
  lastName: "Żak",
  email: "karolina.zak@example.com",
  phone: "604500604",
  pesel: makePesel(new Date("1994-05-17"), 2468),
  password: "Dobre.haslo2027",
  consentTypes: [
    { id: 1, agree: true },
    { id: 3, agree: false },
  ],
};
const INACTIVE = "Konto jest nieaktywne, aktywuj konto i spróbuj ponownie.";

test("a new account opens through its mailed link and then counts as taken", async () => {
  const { body } = await client.send("POST", "/Accounts", newcomer);
  expect(await client.signIn(newcomer)).toEqual({ message: INACTIVE });

  const mail = await client.lastMail();
  expect(mail.to).toBe(newcomer.email);
  expect((await client.send("GET", mail.links[0])).status).toBe(200);

  const session = await client.signIn(newcomer);
  expect(session).toMatchObject({ email: newcomer.email, userId: body.results.id });
  const { results } = (await client.send("GET", `/Users?id=${session.userId}`, undefined, session.accessToken)).body;
  expect(results[0]).toMatchObject({ level: "Incomplete", birthDate: "1994-05-17T00:00:00", linkedAccounts: [] });
  expect(results[0].consentTypes.filter(({ agree }: { agree: boolean }) => agree)).toHaveLength(1);

  for (const [path, value] of [
    ["/Accounts/Phone", { phone: newcomer.phone }],
    ["/Accounts/Pesel", { pesel: newcomer.pesel }],
    ["/Accounts/Email", { email: ` ${newcomer.email.toUpperCase()} ` }],
  ] as const) {
    expect((await client.send("POST", path, value)).body.message).toBeTruthy();
  }
});

test.each([
  ["no phone", { phone: undefined }, 400],
  ["a mistyped PESEL", { pesel: "94051724680" }, 400],
  ["a child", { pesel: makePesel(new Date("2024-05-06"), 2468) }, 400],
  ["a weak password", { password: "haslo" }, 400],
  ["somebody else's e-mail", { email: demoAccounts.full.email }, 400],
  ["a patient with a paper file, who must prove the identity", { pesel: patientsOnFile[0]?.pesel }, 409],
])("no account for %s", async (_, change, status) => {
  const reply = await client.send("POST", "/Accounts", { ...newcomer, ...change });
  expect(reply).toMatchObject({ status, body: { message: expect.any(String) } });
  expect(await client.lastMail()).toBeUndefined();
});

test("a forgotten password is replaced once, by the owner, and ends older sessions", async () => {
  const { email } = demoAccounts.full;
  const { accessToken, refreshToken, biometricToken, userId } = await client.signIn(demoAccounts.full);
  await client.send("OPTIONS", `/Accounts?email=${email}`, undefined, "", { Origin: "http://127.0.0.1:1234" });
  const link = (await client.lastMail()).links[0];
  expect((await client.send("GET", link)).headers.location).toMatch("http://127.0.0.1:1234/changePassword?resetToken=");

  const password = "Nowe.haslo2027";
  const resetToken = new URL(link).searchParams.get("resetToken");
  const reset = { email, password, password_confirmation: password, resetToken };
  const refused = { body: { error: true } };
  expect(await client.send("POST", "/Password", { ...reset, email: demoAccounts.basic.email })).toMatchObject(refused);
  expect((await client.send("POST", "/Password", reset)).body.error).toBeUndefined();
  expect(await client.send("POST", "/Password", reset)).toMatchObject(refused);

  expect(await client.signIn(demoAccounts.full)).toEqual({ message: "Unauthorized" });
  expect((await client.signIn({ email, password })).userId).toBe(userId);
  expect((await client.send("GET", `/Users?id=${userId}`, undefined, accessToken)).status).toBe(401);
  expect((await client.send("PUT", "/auth/refresh", undefined, refreshToken)).status).toBe(401);
  expect((await client.send("POST", "/auth/biometricLogin", undefined, biometricToken)).status).toBe(401);
});

test("the reset link also activates an account that never was", async () => {
  const { email, password } = demoAccounts.inactive;
  await client.send("OPTIONS", `/Accounts?email=${email}`);
  const tokens = Object.fromEntries(new URL((await client.lastMail()).links[0]).searchParams);
  await client.send("POST", "/Password", { email, password, password_confirmation: password, ...tokens });
  expect((await client.signIn({ email, password })).accessToken).toBeTruthy();
});

describe("national login node", () => {
  /** Opens the node's page and makes a choice there; answers where it leads. */
  const visitNode = async (sourcePath: string, choice: Record<string, string>, token = "", origin = "") => {
    const page = await client.send(
      "GET",
      `/wk/v1/sso/authn${sourcePath && `?sourcePath=${sourcePath}`}`,
      undefined,
      token,
      {
        ...(origin && { Origin: origin }),
      },
    );
    const action = /action="([^"]+)"/.exec(page.text)?.[1] ?? "";
    const reply = await client.send("GET", `${action}?${new URLSearchParams({ decision: "confirm", ...choice })}`);
    const address = reply.headers.location ?? "";
    return { address, proof: { samlRequestId: new URLSearchParams(address.split("?")[1]).get("requestId") } };
  };

  test("signs in who confirms, once, and nobody who refuses", async () => {
    const { accessToken, userId } = await client.signIn(demoAccounts.basic);
    const [{ pesel }] = (await client.send("GET", `/Users?id=${userId}`, undefined, accessToken)).body.results;
    const confirmed = await visitNode("login", { person: pesel });
    expect(confirmed.address).toMatch(`${client.address}/wklogin?success=true&requestId=`);
    expect((await client.send("POST", "/wk/v1/sso/login", confirmed.proof)).body).toMatchObject({ userId });
    expect((await client.send("POST", "/wk/v1/sso/login", confirmed.proof)).status).toBe(403);

    const refused = await visitNode("login", { person: pesel, decision: "refuse" });
    expect((await client.send("POST", "/wk/v1/sso/login", refused.proof)).status).toBe(403);
  });

  test("raises the level of the person who confirmed, of nobody else", async () => {
    const { accessToken, userId } = await client.signIn(demoAccounts.basic);
    const user = async () => (await client.send("GET", `/Users?id=${userId}`, undefined, accessToken)).body.results[0];
    const { pesel } = await user();
    const verify = () =>
      client.send("POST", "/wk/v1/sso/verification", { firstName: "PIOTR", lastName: "NOWAK", pesel }, accessToken);

    await visitNode("", { person: patientsOnFile[0]?.pesel ?? "" }, accessToken);
    expect((await verify()).status).toBe(403);
    await visitNode("", { person: pesel }, accessToken);
    expect((await verify()).status).toBe(204);
    expect((await user()).level).toBe("Full");
  });

  test("lets a patient with a paper file create an account, and returns to the web version", async () => {
    const { firstName, lastName, pesel } = patientsOnFile[0] ?? newcomer;
    const { address, proof } = await visitNode("register", { person: pesel }, "", "http://127.0.0.1:1234");
    expect(address).toMatch("http://127.0.0.1:1234/verifyAccountCreation?success=true&requestId=");
    const entity = { ...newcomer, firstName, lastName, pesel };
    const create = (given: object) =>
      client.send("POST", "/wk/v1/sso/account-verification", { ...proof, entity: given });
    expect((await create({ ...entity, lastName: "Inny" })).status).toBe(403);
    expect((await create(entity)).body.results.id).toBeGreaterThan(0);
    expect((await client.lastMail()).kind).toBe("activation");
  });
});
