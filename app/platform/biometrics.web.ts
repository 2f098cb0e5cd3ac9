export * from "app/platform/biometryTypes";

type Biometrics = typeof import("./biometrics");

export const getBiometricSensor: Biometrics["getBiometricSensor"] = async () => ({ available: false });
export const confirmBiometrics: Biometrics["confirmBiometrics"] = async () => "error";
