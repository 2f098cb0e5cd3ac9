import * as LocalAuthentication from "expo-local-authentication";
import { type BiometricOutcome, type BiometricSensor, BiometryTypes } from "app/platform/biometryTypes";
import { isAndroid } from "app/platform/flags";

export * from "app/platform/biometryTypes";

/** The endings that the patient chose or can repeat at once; every other one means that the sensor can't be used. */
const DISMISSALS: string[] = [
  "user_cancel",
  "app_cancel",
  "system_cancel",
  "user_fallback",
  "timeout",
  "authentication_failed",
];

const getBiometryType = async () => {
  if (isAndroid) return BiometryTypes.Biometrics;
  const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
  const hasFaceId = types.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION);
  return hasFaceId ? BiometryTypes.FaceID : BiometryTypes.TouchID;
};

export const getBiometricSensor = async (): Promise<BiometricSensor> => {
  const available = (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync());
  return available ? { available, biometryType: await getBiometryType() } : { available };
};

export const confirmBiometrics = async (message: string): Promise<BiometricOutcome> => {
  try {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: message,
      cancelLabel: "Anuluj",
      disableDeviceFallback: true,
      requireConfirmation: false,
    });
    if (result.success) return "success";
    if (result.error === "lockout") return "locked";
    return DISMISSALS.includes(result.error) ? "dismissed" : "error";
  } catch {
    return "error";
  }
};
