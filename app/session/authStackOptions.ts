import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { translate } from "app/core/translate";

/** The screens before the sign-in draw their own headers. */
export const authStackOptions: NativeStackNavigationOptions = {
  title: translate("common.brandTitle"),
  headerShown: false,
};

/** A half-finished check of who someone is must not be left by an accidental swipe. */
export const withoutSwipeBack: NativeStackNavigationOptions = { gestureEnabled: false };
