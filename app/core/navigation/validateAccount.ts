import { trackEvent } from "app/core/analytics";
import { navigate } from "app/core/navigation/navigationService";

/** Shows a patient with a basic account how to prove who they are. */
export const validateAccount = () => {
  trackEvent("how_to_validate_account");
  navigate("SettingsAccountValidation");
};
