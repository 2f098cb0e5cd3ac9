import { trackEvent } from "app/core/analytics";
import { navigate } from "app/core/navigation/navigationService";
import type { OwnOrChild } from "app/core/navigation/RouteParams";

/** Shows how to prove whose a basic account is: the patient's own, or a child's. */
export const validateAccount = ({ childId }: OwnOrChild = {}) => {
  trackEvent("how_to_validate_account");
  navigate("SettingsAccountValidation", { childId });
};
