import { getRequestId } from "app/session/nationalLogin/getRequestId";
import { forgetProfile, startSessionTests, visitNode } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";
import { patientsOnFile } from "backend/data/patientFiles";

const app = startSessionTests();

const peselOf = (email: string) =>
  app.backend.data.accounts.find(({ profile }) => profile.email === email)?.profile.pesel ?? "";

test.each([
  ["confirm", "done", demoAccounts.full.email],
  ["refuse", "refused", ""],
])("who says “%s” at the node is %s", async (decision, answer, lastLogin) => {
  const id = await visitNode(app.backend, "login", decision, peselOf(demoAccounts.full.email));
  expect(await app.stores.authStore.nationalLogin.signIn(id)).toBe(answer);
  expect(app.stores.authStore.lastLogin).toBe(lastLogin);
  expect(app.stores.authStore.isInside).toBe(lastLogin !== "");
});

test("nobody has to confirm anew at the node because their profile couldn't be read at once", async () => {
  const id = await visitNode(app.backend, "login", "confirm", peselOf(demoAccounts.full.email));
  const { nationalLogin } = app.stores.authStore;
  app.backend.faults.add({ path: "/Users", cut: true, times: 1 });
  expect([await nationalLogin.signIn(id), await nationalLogin.signIn(id)]).toEqual(["unknown", "done"]);
  expect(app.stores.authStore.lastLogin).toBe(demoAccounts.full.email);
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
  for (const [firstName, answer] of [
    ["Ktoś", "refused"],
    [known.firstName, "done"],
  ]) {
    const id = await visitNode(app.backend, "register", "confirm", known.pesel);
    authStore.setUser({ ...data, firstName });
    const { registrationData } = authStore.registration;
    expect(await authStore.nationalLogin.createAccount(id, registrationData)).toBe(answer);
  }
  expect(authStore).toMatchObject({ token: "", registerUserId: expect.any(Number) });
  expect(authStore.registerUserId).toBeGreaterThan(0);
});

test("a basic account is extended with the name in Polish capitals, a full one without a request", async () => {
  const { accountStore, authStore } = app.stores;
  await app.signIn(demoAccounts.basic);
  await authStore.profile.getUserData();
  accountStore.chooseAccount(accountStore.allFilterAccounts[0]);
  authStore.setUser({ firstName: "Łukasz", lastName: "Żółć" });
  app.backend.faults.add({ path: "/wk/v1/sso/verification", status: 204 });
  for (const level of ["Incomplete", "Full"] as const) {
    authStore.setUser({ level });
    expect(await authStore.nationalLogin.extendAccount()).toBe("done");
  }
  const requests = app.requestsTo("/wk/v1/sso/verification");
  expect(requests.map(({ body }) => body)).toMatchObject([{ firstName: "ŁUKASZ", lastName: "ŻÓŁĆ" }]);
});

test("a child's basic account doesn't count as extended because the parent's is full", async () => {
  const { accountStore, authStore } = app.stores;
  await app.signIn(demoAccounts.withoutAddress);
  expect(await authStore.nationalLogin.extendAccount(accountStore.subAccounts.at(-1)?.id)).toBe("refused");
  expect(app.requestsTo("/wk/v1/sso/verification")).toMatchObject([{ body: { firstName: "LEON" } }]);
});

test("whom the node has confirmed needn't go there again because the profile didn't come at once", async () => {
  const { authStore } = app.stores;
  await app.signIn(demoAccounts.basic);
  await authStore.profile.getUserDataPackage();
  await forgetProfile(authStore);
  app.backend.faults.add({ path: "/Users", status: 500, times: 1 });
  app.backend.faults.add({ path: "/wk/v1/sso/verification", status: 204 });
  expect(await authStore.nationalLogin.extendAccount()).toBe("unknown");
  expect(await authStore.nationalLogin.extendAccount()).toBe("done");
});

test("an account whose extension got no answer is extended when the profile says so", async () => {
  const { nationalLogin } = app.stores.authStore;
  await app.signIn(demoAccounts.basic);
  const account = app.backend.data.accounts.find(({ profile }) => profile.email === demoAccounts.basic.email);
  app.backend.faults.add({ path: "/wk/v1/sso/verification", cut: true });
  for (const [level, answer] of [
    ["Incomplete", "unknown"],
    ["Full", "done"],
  ]) {
    Object.assign(account?.profile ?? {}, { level });
    expect(await nationalLogin.extendAccount()).toBe(answer);
  }
});

test.each([
  ["https://zel.test/wklogin?success=true&requestId=a-1", "a-1"],
  ["https://zel.test/wklogin?requestId=a&requestId=b#end", "b"],
  ["https://zel.test/wklogin?success&requestId=a-1", ""],
])("the request of %s is “%s”", (address, id) => expect(getRequestId(address)).toBe(id));
