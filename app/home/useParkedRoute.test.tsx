import { waitFor } from "@testing-library/react-native";
import { nothing, prepareStack, shownRoute } from "app/core/navigation/testing";
import { useParkedRoute } from "app/home/useParkedRoute";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startSessionTests();

const open = prepareStack({
  BottomTabs: {
    screen: () => {
      useParkedRoute();
      return null;
    },
  },
  Prescription: nothing,
  IncompleteAccountMenuInfo: nothing,
});

const prescriptions = { routeName: "Prescription" } as const;

test.each([
  ["a full account", demoAccounts.full, "Prescription", null],
  ["a basic account", demoAccounts.basic, "IncompleteAccountMenuInfo", null],
  ["a guest, for whose account it waits", undefined, "IncompleteAccountMenuInfo", prescriptions],
])("a link to prescriptions meets the menu's gate: %s", async (_, account, shown, waiting) => {
  const { appStore, authStore } = app.stores;
  if (account) {
    await app.signIn(account);
    await authStore.profile.getUserDataPackage();
  } else authStore.setGuestAccount(true);
  appStore.setDeeplinkForGuest(prescriptions);
  await open();
  await waitFor(() => expect(shownRoute()).toBe(shown));
  expect(appStore.deeplinkForGuest).toEqual(waiting);
});
