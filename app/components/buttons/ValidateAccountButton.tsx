import { Button } from "app/components/buttons/Button";
import { navigate } from "app/core/navigation/navigationService";

/** At the foot of a screen that shows everything only to patients who have proved who they are. */
export const ValidateAccountButton = () => (
  <Button
    preset="footer"
    tx="accountValidation.validateAccount"
    onPress={() => navigate("SettingsAccountValidation")}
  />
);
