import { nativeApplicationVersion, nativeBuildVersion } from "expo-application";
import { Platform } from "react-native";

export const getAppVersion = (): string => nativeApplicationVersion ?? "";
export const getBuildNumber = (): string => nativeBuildVersion ?? "";

/** The Android API level; 0 on every other system. */
export const getApiLevel = (): number => (Platform.OS === "android" ? Number(Platform.Version) : 0);
