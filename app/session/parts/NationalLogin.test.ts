import { DATA_STATUS } from "app/api/results";
import { getRequestId } from "app/session/nationalLogin/getRequestId";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";
import { patientsOnFile } from "backend/data/patientFiles";

const app = startSessionTests();

/** What the patient does on the node's page, up to the address that leads back. */
const visitNode = async (purpose: "login" | "register", decision: string, pesel: string) => {
  const page = await (await fetch(`${app.backend.address}/wk/v1/sso/authn?sourcePath=${purpose}`)).text();
  const address = page.match(/action="([^"]+)"/)?.[1];
  const answer = await fetch(`${address}?${new URLSearchParams({ decision, person: pesel, framed: "true" })}`);
  return getRequestId(answer.url);
};

const peselOf = (email: string) =>
  app.backend.data.accounts.find(({ profile }) => profile.email === email)?.profile.pesel ?? "";

test.each([
  ["confirm", DATA_STATUS.FULFILLED, demoAccounts.full.email],
  ["refuse", DATA_STATUS.REJECTED, ""],
])("who says “%s” at the node is %s", async (decision, status, lastLogin) => {
  const setStatus = jest.fn();
  const id = await visitNode("login", decision, peselOf(demoAccounts.full.email));
  await app.stores.authStore.nationalLogin.verifyWkLogin(id, setStatus);
  expect(setStatus.mock.calls).toEqual([[status]]);
  expect(app.stores.authStore.lastLogin).toBe(lastLogin);
  expect(app.stores.authStore.isInside).toBe(lastLogin !== "");
});

test("the node settles a conflict of a registration", async () => {
  const { authStore } = app.stores;
  const [known] = patientsOnFile;
  const data = {
    ...known,
    email: "marek@example.com",
    phone: "700800900",
    password: "Spokojnie.2027",
    consentTypes: [],
  };
  authStore.setUser({ ...data, firstName: "Ktoś" });
  for (const [firstName, status] of [
    ["Ktoś", DATA_STATUS.REJECTED],
    [known.firstName, DATA_STATUS.FULFILLED],
  ] as const) {
    authStore.setUser({ firstName });
    const setStatus = jest.fn();
    const id = await visitNode("register", "confirm", known.pesel);
    await authStore.nationalLogin.accountWkVerification(id, setStatus);
    expect(setStatus.mock.calls).toEqual([[status]]);
  }
  expect(authStore).toMatchObject({ token: "", registerUserId: expect.any(Number) });
  expect(authStore.registerUserId).toBeGreaterThan(0);
});

test("a basic account is extended with the name in Polish capitals, a full one without a request", async () => {
  const { authStore } = app.stores;
  await app.signIn(demoAccounts.basic);
  await authStore.profile.getUserData();
  authStore.setCurrentAndFilterAccount(authStore.allFilterAccounts[0]);
  authStore.setUser({ firstName: "Łukasz", lastName: "Żółć" });
  app.backend.faults.add({ path: "/wk/v1/sso/verification", status: 204 });
  for (const level of ["Incomplete", "Full"] as const) {
    authStore.setUser({ level });
    const setStatus = jest.fn();
    await authStore.nationalLogin.verifyWkAccountExtension(setStatus);
    expect(setStatus.mock.calls).toEqual([[DATA_STATUS.FULFILLED]]);
  }
  const requests = app.requestsTo("/wk/v1/sso/verification");
  expect(requests.map(({ body }) => body)).toMatchObject([{ firstName: "ŁUKASZ", lastName: "ŻÓŁĆ" }]);
});

test("a child's basic account doesn't count as extended because the parent's is full", async () => {
  const { nationalLogin } = app.stores.authStore;
  await app.signIn(demoAccounts.withoutAddress);
  const setStatus = jest.fn();
  await nationalLogin.verifyWkAccountExtension(setStatus);
  expect(setStatus.mock.calls).toEqual([[DATA_STATUS.REJECTED]]);
  expect(app.requestsTo("/wk/v1/sso/verification")).toMatchObject([{ body: { firstName: "LEON" } }]);
});

test("an account whose extension got no answer is extended when the profile says so", async () => {
  const { nationalLogin } = app.stores.authStore;
  await app.signIn(demoAccounts.basic);
  const setStatus = jest.fn();
  const account = app.backend.data.accounts.find(({ profile }) => profile.email === demoAccounts.basic.email);
  app.backend.faults.add({ path: "/wk/v1/sso/verification", cut: true });
  for (const level of ["Incomplete", "Full"]) {
    Object.assign(account?.profile ?? {}, { level });
    await nationalLogin.verifyWkAccountExtension(setStatus);
  }
  expect(setStatus.mock.calls).toEqual([[DATA_STATUS.REJECTED], [DATA_STATUS.FULFILLED]]);
});

test.each([
  ["https://zel.test/wklogin?success=true&requestId=a-1", "a-1"],
  ["https://zel.test/wklogin?requestId=a&requestId=b#end", "b"],
  ["https://zel.test/wklogin?success&requestId=a-1", ""],
])("the request of %s is “%s”", (address, id) => expect(getRequestId(address)).toBe(id));
