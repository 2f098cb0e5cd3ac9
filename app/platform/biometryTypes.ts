/** The sensors that a device can report; an Android phone tells only that it has one. */
export const BiometryTypes = { TouchID: "TouchID", FaceID: "FaceID", Biometrics: "Biometrics" } as const;
export type BiometryType = (typeof BiometryTypes)[keyof typeof BiometryTypes];

export type BiometricSensor = { available: boolean; biometryType?: BiometryType };
/** `locked`: after too many tries the phone first wants its code. */
export type BiometricOutcome = "success" | "dismissed" | "locked" | "error";
