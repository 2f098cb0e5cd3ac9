import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, shownRoute } from "app/core/navigation/testing";
import { HomeFooter } from "app/home/HomeFooter";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const renderStack = prepareStack({
  Home: { screen: HomeFooter },
  PrescriptionOrder: nothing,
  IncompleteAccountMenuInfo: nothing,
});

const app = startSessionTests();

const start = async (account?: (typeof demoAccounts)["full" | "basic"]) => {
  const { authStore } = app.stores;
  if (account) {
    await app.signIn(account);
    await authStore.profile.getUserDataPackage();
  } else authStore.setGuestAccount(true);
  await renderStack();
  await fireEvent.press(screen.getByText("Zamów receptę"));
};
const expectRoute = (name: string) => waitFor(() => expect(shownRoute()).toBe(name));

test("an order of drugs starts with the question for whom", async () => {
  await start(demoAccounts.full);
  await fireEvent.press(await screen.findByText("Zofia Kowalska"));
  await expectRoute("PrescriptionOrder");
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ accountId: 10402 });
});

test("who hasn't seen a doctor for long is told to do so first", async () => {
  app.backend.faults.add({ path: "/Prescriptions/Eligibility", body: { isEligible: false } });
  await start(demoAccounts.full);
  await fireEvent.press(await screen.findByText("Zofia Kowalska"));
  await waitFor(() => expect(app.shownAlert()).toContain("Nie odbyłeś wizyty stacjonarnej"));
  await expectRoute("Home");
});

test("who can't order yet learns what it takes", async () => {
  await start(demoAccounts.basic);
  expect(app.shownAlert()).toBe("Dostępne tylko dla konta rozszerzonego");
  expect(app.requestsTo("/Prescriptions/Eligibility")).toEqual([]);
});

test("a guest learns what an account brings", async () => {
  await start();
  await expectRoute("IncompleteAccountMenuInfo");
});
