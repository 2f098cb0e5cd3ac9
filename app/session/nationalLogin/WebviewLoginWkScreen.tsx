import { navigate } from "app/core/navigation/navigationService";
import { NodePage } from "app/session/nationalLogin/NodePage";

export const WebviewLoginWkScreen = () => (
  <NodePage
    sourcePath="login"
    successMarker="wklogin?success"
    onSuccess={(samlRequestId) => navigate("WkLoginVerificationScreen", { samlRequestId })}
  />
);
