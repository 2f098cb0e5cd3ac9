import type { SubAccountDraft } from "app/core/entities/account";
import { startSessionTests } from "app/session/testing";
import { makePesel } from "backend/data/identityNumbers";

const app = startSessionTests();
beforeEach(() => app.signIn());

const child = (): SubAccountDraft => ({
  email: app.stores.authStore.user?.email ?? "",
  firstName: "Maja",
  lastName: "Kowalska",
  pesel: makePesel(new Date("2024-05-06"), 1122),
  document: { type: "None" },
  territory: app.backend.data.accounts[0].profile.territory,
  consentTypes: [],
  subAccount: true,
});
const create = (draft = child()) => app.stores.authStore.family.createSubAccount(draft);
const names = () => app.stores.accountStore.subAccounts.map(({ firstName }) => firstName);

test("a new child can be chosen at once", async () => {
  expect(await create()).toBe(true);
  expect(names()).toEqual(["Zofia", "Jan", "Maja"]);
});

/** From the second call on, as the first one only finds out who is there already. */
const loseFamily = () => {
  app.backend.faults.add({ method: "GET", path: "/Users", cut: true, times: 1 });
  app.backend.faults.add({ method: "GET", path: "/Users", delayMs: 1, times: 1 });
};

test("a child counts as added though the answer got lost, and as missing if the family can't be read", async () => {
  app.backend.faults.add({ method: "POST", path: "/Users", cut: true, afterwards: true, times: 1 });
  expect(await create()).toBe(true);
  expect(names()).toContain("Maja");

  loseFamily();
  expect(await create({ ...child(), firstName: "Ola", pesel: makePesel(new Date("2020-05-06"), 1144) })).toBe(true);
  expect(app.stores.authStore.isProfileKnown).toBe(false);
});

test.each([
  ["at once", undefined],
  ["after a look at the family", () => app.stores.authStore.profile.getUserData()],
])("a second try %s finds the child whose first answer got lost together with the connection", async (_, look) => {
  const draft = child();
  app.backend.faults.add({ method: "POST", path: "/Users", cut: true, afterwards: true, times: 1 });
  loseFamily();
  expect(await create(draft)).toBe(false);
  expect(app.stores.modalStore.alertModal?.description).toMatch(/^Nie wiemy, czy konto dziecka już powstało/);
  await look?.();
  expect(await create(draft)).toBe(true);
  expect(names()).toEqual(["Zofia", "Jan", "Maja"]);
  // Now it is known that the PESEL is taken.
  expect(await create(draft)).toBe(false);
  expect(app.shownAlert()).toMatch(/Numer pesel lub numer dokumentu są zajęte/i);
});

test("a success without a record is no new child", async () => {
  app.backend.faults.add({ method: "POST", path: "/Users", status: 200 });
  expect(await create()).toBe(false);
  expect(app.shownAlert()).toMatch(/Wystąpił błąd podczas dodawania konta dziecka/);
});

test("a child counts as deleted though the answer got lost, but not after a refusal", async () => {
  const { subAccounts } = app.stores.accountStore;
  const { family } = app.stores.authStore;
  const remove = async () => [await family.deleteSubaccount(subAccounts[0].id), names()];
  app.backend.faults.add({ method: "DELETE", path: "/Users", status: 403, times: 1 });
  expect(await remove()).toEqual([false, ["Zofia", "Jan"]]);
  expect(app.shownAlert()).toBe("Ups, coś poszło nie tak...");

  app.backend.faults.add({ method: "DELETE", path: "/Users", cut: true, afterwards: true, times: 1 });
  app.backend.faults.add({ method: "GET", path: "/Users", cut: true, times: 1 });
  expect(await remove()).toEqual([false, ["Zofia", "Jan"]]);
  expect(app.stores.modalStore.alertModal?.description).toMatch(/^Nie wiemy, czy konto jest już usunięte/);
  // It is gone already.
  expect(await remove()).toEqual([true, ["Jan"]]);
  expect(app.backend.data.accounts[0]).toMatchObject({
    profile: { firstName: "Anna" },
    children: [{ firstName: "Jan" }],
  });
});

test.each([
  [
    "somebody has the PESEL",
    { status: 409, body: { message: "Konflikt" } },
    /Numer PESEL lub numer dokumentu są zajęte/,
  ],
  ["the backend says why", { status: 400, body: { message: "Za dużo kont." } }, /^Za dużo kont.$/],
  ["the backend is down", { status: 500 }, /Wystąpił błąd podczas dodawania konta dziecka/],
])("no child is added when %s", async (_, fault, alert) => {
  app.backend.faults.add({ method: "POST", path: "/Users", ...fault });
  expect(await create()).toBe(false);
  expect(app.shownAlert()).toMatch(alert);
  expect(names()).toEqual(["Zofia", "Jan"]);
});
