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
