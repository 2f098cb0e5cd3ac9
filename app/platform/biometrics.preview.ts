import { BiometryTypes } from "app/platform/biometryTypes";
import { getDeviceSettings } from "app/platform/simulated/deviceSettings";
import { askOnDevice } from "app/platform/simulated/systemDialog";

export * from "app/platform/biometryTypes";

type Biometrics = typeof import("./biometrics");

export const getBiometricSensor: Biometrics["getBiometricSensor"] = async () =>
  getDeviceSettings().hasSensor ? { available: true, biometryType: BiometryTypes.Biometrics } : { available: false };

export const confirmBiometrics: Biometrics["confirmBiometrics"] = async (message) => {
  if (!getDeviceSettings().hasSensor) return "error";
  const answer = await askOnDevice({ title: message, buttons: ["Przyłóż palec", "Anuluj"] });
  return answer === "Przyłóż palec" ? "success" : "dismissed";
};
