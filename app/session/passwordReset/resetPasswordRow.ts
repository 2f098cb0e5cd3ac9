import { lazyScreen } from "app/components/screen/lazyScreen";

/** Stands on both sides of the sign-in. */
export const resetPasswordRow = {
  screen: lazyScreen(() =>
    import("app/session/passwordReset/ResetPasswordScreen").then((file) => file.ResetPasswordScreen),
  ),
};
