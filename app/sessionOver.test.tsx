import { waitFor } from "@testing-library/react-native";
import { startSessionTests } from "app/session/testing";
import { endSessions } from "backend/calls/session";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startSessionTests();
const { appStore, authStore } = app.stores;

/** The device still keeps a session that the backend has ended. */
const keepOverSession = async () => {
  app.backend.tokens.lifetimes.access = 5;
  await app.signIn();
  endSessions(app.backend.data.accounts[0]);
};
const untilOut = () => waitFor(() => expect(authStore.isInside).toBe(false));

test("an app that is too old says so whatever becomes of its first calls", async () => {
  await keepOverSession();
  app.backend.faults.add({ path: "/CheckVersion", body: { forceUpdate: true } });
  appStore.appDidMount();
  await waitFor(() => expect(appStore.forceUpdate).toBe(true));
  appStore.appWillUnmount();
});

test.each([
  ["nobody else", undefined, { lastLogin: "", pinExists: false }, "Konto zostało usunięte"],
  ["somebody else", demoAccounts.basic, { lastLogin: demoAccounts.basic.email, pinExists: true }, undefined],
])("a deletion that ends after the session leaves nothing of the patient when %s has signed in", async (...row) => {
  const [, next, kept, alert] = row;
  await app.signIn();
  await authStore.shortcuts.savePin("2580");
  const letGo = app.holdAnswers("/Users", 1);
  const deletion = authStore.profile.deleteAccount();
  await waitFor(() => expect(app.backend.data.accounts[0].profile.email).not.toBe(demoAccounts.full.email));
  authStore.profile.getUserData();
  await untilOut();
  if (next) {
    await app.signIn(next);
    await authStore.shortcuts.savePin("1379");
  }
  await letGo();
  await deletion;
  expect(authStore).toMatchObject(kept);
  expect(app.shownAlert()).toBe(alert);
});
