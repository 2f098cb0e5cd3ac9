import { navigate } from "app/core/navigation/navigationService";
import { NodePage } from "app/session/nationalLogin/NodePage";

export const WebviewWkScreen = () => (
  <NodePage successMarker="wkresult?success" onSuccess={() => navigate("WkVerificationScreen")} />
);
