import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { OnboardingTermsReconfirmationScreen } from "app/session/onboarding/OnboardingTermsReconfirmationScreen";
import { startSessionTests } from "app/session/testing";

const app = startSessionTests();

test("consents that are due again are asked for until the backend has them", async () => {
  const { authStore } = app.stores;
  await app.signIn();
  authStore.setConfirmApprovalsAgain(true);
  await render(<OnboardingTermsReconfirmationScreen />);
  const accept = () => fireEvent.press(screen.getByRole("button", { name: "Zaakceptuj" }));
  await fireEvent.press(screen.getByRole("checkbox", { name: "Zaznacz wszystkie zgody" }));
  app.backend.faults.add({ method: "PUT", path: "/Users", status: 500, times: 1 });
  await accept();
  await waitFor(() => expect(app.shownAlert()).toMatch(/^Wystąpił błąd podczas zapisywania/));
  expect(authStore).toMatchObject({ confirmApprovalsAgain: true, isOnboardingDone: false });
  await accept();
  await waitFor(() => expect(authStore).toMatchObject({ confirmApprovalsAgain: false, isOnboardingDone: true }));
});

test("consents that couldn't be shown can't be accepted", async () => {
  const { authStore } = app.stores;
  await app.signIn();
  const { id } = authStore.user ?? {};
  authStore.clearUser();
  authStore.setUser({ id });
  app.backend.faults.add({ method: "GET", path: "/Users", status: 500, times: 1 });
  await render(<OnboardingTermsReconfirmationScreen />);
  const retry = await screen.findByRole("button", { name: "Spróbuj ponownie" });
  expect(screen.queryByRole("button", { name: "Zaakceptuj" })).toBeNull();
  await fireEvent.press(retry);
  expect(await screen.findByRole("checkbox", { name: "Zaznacz wszystkie zgody" })).toBeOnTheScreen();
});
