/*
 * Renders the login navigator in two situations and counts biometric prompts: one when the app is
 * simply opened, none after a deliberate sign-out.
 */
import { NavigationContainer } from "@react-navigation/native";
import { render, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { confirmBiometrics } from "app/platform/biometrics";
import { LoginNavigator } from "app/session/screens";
import { startSessionTests } from "app/session/testing";

// "dismissed" makes createSignature stop before it presents the stored token, so no backend answer
// is needed.
jest.mock("app/platform/biometrics", () => ({
  getBiometricSensor: async () => ({ available: true, biometryType: "Biometrics" }),
  confirmBiometrics: jest.fn(async () => "dismissed"),
}));

const app = startSessionTests();

test.each([
  ["whoever opens the app", false, 1],
  ["nobody who has just signed out", true, 0],
])("the sensor asks %s", async (_, userInitiatedLogout, times) => {
  const { authStore } = app.stores;
  await authStore.shortcuts.checkIfSensorAvailable();
  runInAction(() => Object.assign(authStore, { isBiometricAllowed: true, userInitiatedLogout }));
  jest.mocked(confirmBiometrics).mockClear();
  await render(
    <NavigationContainer>
      <LoginNavigator />
    </NavigationContainer>,
  );
  // Waiting for the screen's text comes first; otherwise a count of 0 could just mean that nothing
  // was rendered yet.
  await screen.findByText("Zaloguj się danymi biometrycznymi");
  expect(confirmBiometrics).toHaveBeenCalledTimes(times);
});
