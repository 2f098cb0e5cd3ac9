import { navigate } from "app/core/navigation/navigationService";
import { NodePage } from "app/session/nationalLogin/NodePage";
import { LoginScreenName } from "app/session/screenNames";

export const WebviewLoginWkScreen = () => (
  <NodePage
    sourcePath="login"
    successMarker="wklogin?success"
    onSuccess={(samlRequestId) => navigate(LoginScreenName.WkLoginVerificationScreen, { samlRequestId })}
  />
);
