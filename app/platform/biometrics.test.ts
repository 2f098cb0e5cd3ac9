import * as LocalAuthentication from "expo-local-authentication";
import { confirmBiometrics, getBiometricSensor } from "app/platform/biometrics";

jest.mock("expo-local-authentication");
const sensor = jest.mocked(LocalAuthentication);

test.each([
  ["recognised", { success: true }, "success"],
  ["put away by the patient", { success: false, error: "user_cancel" }, "dismissed"],
  ["not recognised", { success: false, error: "authentication_failed" }, "dismissed"],
  ["locked after many tries", { success: false, error: "lockout" }, "locked"],
  ["without an enrolled finger", { success: false, error: "not_enrolled" }, "error"],
] as const)("the system prompt ends %s", async (_, result, expected) => {
  sensor.authenticateAsync.mockResolvedValueOnce(result);
  expect(await confirmBiometrics("Potwierdź")).toBe(expected);
});

test("a sensor that knows no finger counts as none", async () => {
  sensor.hasHardwareAsync.mockResolvedValue(true);
  sensor.isEnrolledAsync.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect(await getBiometricSensor()).toEqual({ available: false });
  expect(await getBiometricSensor()).toEqual({ available: true, biometryType: "Biometrics" });
});
