import { act, cleanup, waitFor } from "@testing-library/react-native";
import { observer } from "mobx-react-lite";
import { goBack } from "app/core/navigation/navigationService";
import { nothing, prepareStack, shownRoute } from "app/core/navigation/testing";
import { useParkedRoute } from "app/home/useParkedRoute";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startSessionTests();

const open = prepareStack({
  BottomTabs: {
    screen: observer(() => {
      useParkedRoute();
      return null;
    }),
  },
  Prescription: nothing,
  IncompleteAccountMenuInfo: nothing,
});

const prescriptions = { routeName: "Prescription", params: { accountId: undefined } } as const;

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

test("a guest is told once why each link leads nowhere, and again by the next one, though it be the same", async () => {
  const { appStore, authStore } = app.stores;
  authStore.setGuestAccount(true);
  await open();
  for (const _ of ["a message", "the same message"]) {
    await act(async () => appStore.setDeeplinkForGuest(prescriptions));
    expect(shownRoute()).toBe("IncompleteAccountMenuInfo");
    await act(async () => goBack());
  }
  await cleanup();
  await open();
  expect(shownRoute()).toBe("BottomTabs");
  expect(appStore.deeplinkForGuest).toEqual(prescriptions);
});
