import { navigate } from "app/core/navigation/navigationService";
import { NodePage } from "app/session/nationalLogin/NodePage";
import { RegisterScreenName } from "app/session/screenNames";

export const RegisterWKLoginScreen = () => (
  <NodePage
    sourcePath="register"
    successMarker="verifyAccountCreation?success"
    onSuccess={(samlRequestId) => navigate(RegisterScreenName.VerifyWKAccountCreation, { samlRequestId })}
  />
);
