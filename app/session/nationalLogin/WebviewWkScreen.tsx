import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { NodePage } from "app/session/nationalLogin/NodePage";

export const WebviewWkScreen = ({ route: { params } }: ScreenProps<"WebviewWkScreen">) => (
  <NodePage
    extended={params}
    successMarker="wkresult?success"
    onSuccess={() => navigate("WkVerificationScreen", params)}
  />
);
