import { runInAction } from "mobx";
import { ALL_ACCOUNTS } from "app/core/constants";
import type { UserRecord } from "app/core/entities/account";
import { getDeclarationTarget } from "app/home/getDeclarationTarget";
import { getProfileCards } from "app/home/getProfileCards";
import { MMKVStorage } from "app/platform/storage";
import { NEW_USER } from "app/session/parts/SignIn";
import { startPatientTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startPatientTests();

const answer = (path: string, body: unknown, times?: number) =>
  app.backend.faults.add({ path, status: 200, body, times });
const cardsOf = (...types: string[]) =>
  app.stores.dashboardStore.dashboardItems.filter(({ type }) => types.includes(type)).map(({ originId }) => originId);
const loadAll = async () => {
  const { dashboardStore } = app.stores;
  await Promise.all([dashboardStore.getForYou(), dashboardStore.getDashboardDataRefresh()]);
};

const offer = (id: number, priority: number | null, more = {}) => {
  const attributes = {
    title: `Oferta ${id}`,
    createdAt: "2027-01-01T08:00:00Z",
    image: { data: null },
    priority,
    ...more,
  };
  return { id, attributes };
};

test("the most important cards come first, and among equals the newest", async () => {
  const { articleStore, dashboardStore, forYouStore } = app.stores;
  const older = { createdAt: "2026-12-31T23:30:00Z", updatedAt: "2027-01-01T08:00:00Z" };
  answer("/strapi/api/for-yous", { data: [offer(1, null), offer(2, 5, older), offer(3, 5), offer(4, 9)] });
  answer("/strapi/api/articles", { data: [offer(5, 2), offer(6, 1, older), offer(7, 1)] });
  await Promise.all([forYouStore.getForYous(), articleStore.getArticles()]);
  expect(cardsOf("forYou")).toEqual([4, 3, 2, 1]);
  expect(dashboardStore.articles.map(({ originId }) => originId)).toEqual([7, 6, 5]);
  expect(dashboardStore.articles[1]).toMatchObject({ description: "1 stycznia", image: undefined });
});

test("offers for some follow the present profile, whether it or they came last", async () => {
  const { authStore, forYouStore } = app.stores;
  const [forAll, forUndeclared, forPayers] = [1, 2, 3];
  const entries = [offer(forAll, 1), offer(forUndeclared, 1, { pozDek: true }), offer(forPayers, 1, { package: true })];
  answer("/strapi/api/for-yous", { data: entries });
  await forYouStore.getForYous();
  // A child has no declaration yet, and the family has a subscription.
  expect(cardsOf("forYou")).toEqual([forUndeclared, forAll]);
  const children = authStore.user?.linkedAccounts?.map((child) => ({ ...child, pozDek: true }));
  authStore.setProfile({ ...authStore.user, linkedAccounts: children, contracts: [] });
  expect(cardsOf("forYou")).toEqual([forPayers, forAll]);
  await forYouStore.getForYous(true);
  expect(cardsOf("forYou", "declaration")).toEqual([forPayers, forAll]);
});

test("coordinated care is offered for the chosen account", () => {
  const { accountStore, authStore } = app.stores;
  const child = { id: 2, firstName: "JAN", pozDek: false, coordinatedCareServiceId: 7 };
  const sister = { ...child, id: 3, firstName: "EWA", coordinatedCareServiceId: undefined };
  authStore.setProfile({ coordinatedCareServiceId: undefined, pozDek: true, linkedAccounts: [child, sister] });
  const [parent, jan] = accountStore.allRealAccounts;
  const isOffered = [parent, jan, ALL_ACCOUNTS].map((account) => {
    accountStore.chooseAccount(account);
    return cardsOf("coordinatedCare").length === 1;
  });
  expect(isOffered).toEqual([false, true, true]);
});

test("only the patient meets what was meant for the patient", async () => {
  const { accountStore, authStore, dashboardStore, forYouStore } = app.stores;
  await loadAll();
  const personal = [
    "Survey",
    "MyDocuments",
    "Kelvoro",
    "CustomLink",
    "recommendation",
    "declaration",
    "coordinatedCare",
  ];
  expect(new Set(dashboardStore.dashboardItems.map(({ type }) => type))).toEqual(
    new Set([...personal, "forYou", "article"]),
  );
  expect(dashboardStore.suggestions).toContainEqual(
    expect.objectContaining({ title: "Umów wizytę dla: Jan", userId: accountStore.subAccounts[1].id }),
  );
  const tasks = dashboardStore.tasks.length;

  authStore.logout();
  expect(dashboardStore.dashboardItems).toEqual([]);
  authStore.setGuestAccount(true);
  app.backend.requests.clear();
  await loadAll();
  expect(cardsOf(...personal)).toEqual([]);
  expect(cardsOf("forYou")).toEqual(forYouStore.forYous.map(({ id }) => id));
  expect(app.requestsTo("/ForYou/Items")).toEqual([]);
  expect([dashboardStore.tasksState, dashboardStore.suggestionsState]).toEqual(["ready", "ready"]);

  await app.signIn();
  expect(dashboardStore.tasks).toHaveLength(tasks);
  authStore.logout();
  // Somebody who has just registered signs in for the first time, which clears nothing on the device.
  authStore.setLastLogin(NEW_USER);
  await app.signIn(demoAccounts.basic);
  expect(dashboardStore.tasks).toEqual([]);
});

test("a task stays until its card is closed, and a closed card stays closed after a restart", async () => {
  const { dashboardStore } = app.stores;
  await dashboardStore.getForYou();
  const [task, other, ...more] = dashboardStore.tasks;
  answer("/ForYou/Items", { results: [] });
  await dashboardStore.getForYou();
  expect(dashboardStore.tasks).toEqual([task, other, ...more]);
  for (const { id } of [task, other]) dashboardStore.onPressCloseDashboardItem(id);
  expect(dashboardStore.tasks).toEqual([{ ...task, closed: true }, { ...other, closed: true }, ...more]);
  expect(MMKVStorage.getString("dashboardStorePersist")).toContain(JSON.stringify(task.id));
});

test("a list that couldn't be loaded doesn't pass for an empty one, and outlasts a later failure", async () => {
  const { dashboardStore } = app.stores;
  const states = () => [dashboardStore.tasksState, dashboardStore.suggestionsState, dashboardStore.articlesState];
  expect(states()).toEqual(["loading", "loading", "loading"]);
  for (const path of ["/ForYou/Items", "/booking/v1/recommendations", "/strapi/api/articles"]) {
    app.backend.faults.add({ path, cut: true });
  }
  await loadAll();
  expect(states()).toEqual(["failed", "failed", "failed"]);

  app.backend.faults.clear();
  const refresh = dashboardStore.getDashboardDataRefresh(true);
  expect(states()).toEqual(["failed", "failed", "failed"]);
  await refresh;
  expect(states()).toEqual(["ready", "ready", "ready"]);

  const before = dashboardStore.dashboardItems;
  app.backend.faults.add({ path: "/", status: 500 });
  await loadAll();
  expect(dashboardStore.dashboardItems).toEqual(before);
  expect(states()).toEqual(["ready", "ready", "ready"]);
});

test("the tasks wait for a session that has run out to be renewed", async () => {
  const { authStore, dashboardStore } = app.stores;
  const { token } = authStore;
  runInAction(() => {
    authStore.isUserDataPackageReady = false;
    authStore.token = "run.out.long ago";
  });
  const load = dashboardStore.getForYou();
  expect(dashboardStore.tasksState).toBe("loading");
  runInAction(() => {
    authStore.token = token;
  });
  await load;
  expect(dashboardStore.tasks.length).toBeGreaterThan(0);
});

const [withOne, withoutOne] = [{ pozDek: true }, { pozDek: false }];
test.each<[string, UserRecord, object | undefined]>([
  ["nobody", { ...withOne, linkedAccounts: [{ id: 2, ...withOne }] }, undefined],
  ["the user alone", { ...withoutOne, linkedAccounts: [] }, { id: 1, firstName: "Anna" }],
  [
    "one child",
    { ...withOne, linkedAccounts: [withOne, { id: 3, firstName: "Jan", ...withoutOne }] },
    { id: 3, firstName: "Jan" },
  ],
  ["several", { ...withoutOne, linkedAccounts: [withoutOne] }, { id: 1, firstName: undefined }],
])("a declaration is offered to %s", (_, user, target) =>
  expect(getDeclarationTarget({ id: 1, firstName: "Anna", ...user })).toEqual(target),
);

test.each([
  ["the patient", { firstName: "ANNA MARIA", ...withoutOne }, "Anna Maria, złóż deklarację POZ"],
  ["a child", { ...withOne, linkedAccounts: [{ id: 3, firstName: "JAN", ...withoutOne }] }, "Jan: złóż deklarację POZ"],
])("the card that offers it speaks to the reader about %s", (_, user, words) => {
  const [card] = getProfileCards({ id: 1, ...user }, null);
  expect(card.description).toContain(words);
});
