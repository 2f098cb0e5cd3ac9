import { fireEvent, screen } from "@testing-library/react-native";
import { nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { HeaderDashboard } from "app/home/HeaderDashboard";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const renderStack = prepareStack({
  Home: { screen: HeaderDashboard },
  SettingsLinkedAccounts: nothing,
  IncompleteAccountMenuInfo: nothing,
});

const app = startSessionTests();

test.each([
  ["a patient who has proved who they are can add", demoAccounts.undeclared, "SettingsLinkedAccounts", undefined],
  ["one who hasn't learns what it takes to add", demoAccounts.basic, "Home", expect.stringContaining("tożsamoś")],
  ["a guest learns what an account brings before", undefined, "IncompleteAccountMenuInfo", undefined],
])("%s a child", async (_, account, route, alert) => {
  const { authStore } = app.stores;
  if (account) {
    await app.signIn(account);
    await authStore.profile.getUserDataPackage();
  } else authStore.setGuestAccount(true);
  await renderStack();
  await press(/^Wybierz konto/);
  await fireEvent.press(await screen.findByText(/zarządza.* kontem dziecka/i));
  expect([shownRoute(), app.shownAlert()]).toEqual([route, alert]);
});
