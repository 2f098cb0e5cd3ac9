import "app/homeParts";
import { ALL_ACCOUNTS } from "app/core/constants";
import type { UserRecord } from "app/core/entities/account";
import { getDeclarationTarget } from "app/home/getDeclarationTarget";
import { rootStore } from "app/rootStoreInstance";

const { authStore, dashboardStore } = rootStore.stores;

beforeEach(() => {
  rootStore.resetDashboardStore();
  authStore.clearUser();
  authStore.setToken("any");
});

const shownCards = () => dashboardStore.dashboardItems.map(({ type, originId }) => `${type} ${originId}`);

test("the app's own cards follow the profile and the chosen account, and leave with the patient", () => {
  const child = { id: 2, firstName: "JAN", pozDek: false, coordinatedCareServiceId: 7 };
  authStore.setUser({ id: 1, pozDek: false });
  expect(shownCards()).toEqual([]);
  authStore.setProfile({ id: 1, firstName: "Anna", pozDek: true, linkedAccounts: [child] });
  expect(shownCards()).toEqual(["coordinatedCare 7182", "declaration 2"]);
  expect(dashboardStore.dashboardItems[1].description).toMatch(/^Jan, /);

  const [parent, jan] = authStore.allRealAccounts;
  for (const [account, isOffered] of [
    [parent, false],
    [jan, true],
    [ALL_ACCOUNTS, true],
  ] as const) {
    authStore.setCurrentAndFilterAccount(account);
    expect(shownCards().includes("coordinatedCare 7182")).toBe(isOffered);
  }
  authStore.logout();
  expect(shownCards()).toEqual([]);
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
