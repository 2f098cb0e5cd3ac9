import { autorun } from "mobx";
import { ALL_ACCOUNTS } from "app/core/constants";
import { subAccountColor } from "app/core/theme/color";
import { startPatientTests } from "app/session/testing";

const app = startPatientTests();
const { accountStore, authStore } = app.stores;

test("a profile with children opens all accounts at once, and each can be chosen", () => {
  expect(accountStore).toMatchObject({ isAllAccount: true, chosenAccount: ALL_ACCOUNTS, chosenUserId: undefined });
  expect(accountStore.currentUser).toBe(authStore.user);
  expect(accountStore.allFilterAccounts).toHaveLength(4);

  const [, child] = accountStore.subAccounts;
  accountStore.chooseAccount(child);
  expect(accountStore.filteredRealAccounts).toEqual([child]);
  expect(accountStore.currentUser).toMatchObject({ id: child.id, firstName: "Jan" });
  accountStore.chooseAccount(ALL_ACCOUNTS);
  expect(accountStore.currentUser).toBe(authStore.user);
});

test("a patient whose profile mentions no children is meant themselves", () => {
  authStore.setProfile({ id: 1, linkedAccounts: undefined });
  expect(accountStore.currentUser).toBe(authStore.user);
  expect(accountStore.currentAccount?.id).toBe(1);
});

test("a guest is none of the accounts, whatever was typed before", () => {
  authStore.logout();
  authStore.setUser({ email: "nowa@example.com" });
  authStore.setGuestAccount(true);
  expect([accountStore.chosenAccount, accountStore.currentUser]).toEqual([null, null]);
});

test("the sixth child takes the colour of the first", () => {
  authStore.setProfile({ id: 1, linkedAccounts: [2, 3, 4, 5, 6, 7].map((id) => ({ id })) });
  expect(accountStore.subAccounts.map(({ color }) => color)).toEqual([...subAccountColor, subAccountColor[0]]);
});

test("a deleted child that was chosen gives way to the main account", async () => {
  const [first, second] = accountStore.subAccounts;
  accountStore.chooseAccount(second);
  await authStore.family.deleteSubaccount(first.id);
  expect(accountStore.chosenUserId).toBe(second.id);
  await authStore.family.deleteSubaccount(second.id);
  const { mainAccount } = accountStore;
  expect(accountStore).toMatchObject({ currentAccount: mainAccount, chosenAccount: mainAccount, subAccounts: [] });
});

test("whoever has acted for the whole family goes on for themselves once the last child is deleted", async () => {
  for (const { id } of accountStore.subAccounts) {
    accountStore.chooseAccount(ALL_ACCOUNTS);
    await authStore.family.deleteSubaccount(id);
  }
  const { mainAccount } = accountStore;
  expect(accountStore).toMatchObject({ currentAccount: mainAccount, chosenAccount: mainAccount });
});

test("whoever acts for a child goes on doing so when the profile is read again, but not in the next session", async () => {
  accountStore.chooseAccount(accountStore.subAccounts[1]);
  await authStore.profile.getUserData();
  expect(accountStore.currentUser?.firstName).toBe("Jan");
  authStore.logout();
  await app.signIn();
  expect(accountStore.isAllAccount).toBe(true);
});

test("what changes about the patient alone loads no list of the family anew", () => {
  const shown = jest.fn();
  const stop = autorun(() => shown(accountStore.allRealAccounts, accountStore.currentAccount));
  authStore.setUser({ favoriteFacilityId: 1 });
  expect(shown).toHaveBeenCalledTimes(1);
  stop();
});
