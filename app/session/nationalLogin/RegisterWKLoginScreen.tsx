/*
 * Runs NodePage for a registration, where "register" makes a request id compulsory, and hands that
 * id to VerifyWKAccountCreation.
 */
import { navigate } from "app/core/navigation/navigationService";
import { NodePage } from "app/session/nationalLogin/NodePage";

export const RegisterWKLoginScreen = () => (
  <NodePage
    sourcePath="register"
    successMarker="verifyAccountCreation?success"
    onSuccess={(samlRequestId) => navigate("VerifyWKAccountCreation", { samlRequestId })}
  />
);
