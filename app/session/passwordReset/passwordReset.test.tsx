import { act, render, waitFor } from "@testing-library/react-native";
import { navigate } from "app/core/navigation/navigationService";
import { fill, press, pressText, shownRoute } from "app/core/navigation/testing";
import { AppNavigator } from "app/navigation/AppNavigator";
import { InsideNavigator } from "app/navigation/InsideNavigator";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startSessionTests();

test("nobody is sent to their mailbox for a link that hasn't been mailed", async () => {
  const refuse = () => app.backend.faults.add({ path: "/Accounts", status: 500, times: 1 });
  const expectRefusal = async (route: string) => {
    await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
    expect(shownRoute()).toBe(route);
    await act(async () => app.pressAlertButton());
  };
  const { authStore } = app.stores;
  await authStore.shortcuts.checkIfSensorAvailable();
  authStore.setLastLogin(demoAccounts.full.email);
  await render(<AppNavigator InsideNavigator={InsideNavigator} onStateChange={() => {}} />);
  await act(async () => navigate("EnterEmail"));
  await fill(/email/i, demoAccounts.full.email);
  refuse();
  await press("Wyślij link resetujący");
  await expectRefusal("EnterEmail");
  await press("Wyślij link resetujący");
  await waitFor(() => expect(shownRoute()).toBe("ForgotPassword"));

  refuse();
  await pressText("Wyślij jeszcze raz");
  await expectRefusal("ForgotPassword");
  expect(app.backend.mailbox.mails).toHaveLength(1);
});
