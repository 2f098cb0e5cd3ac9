import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";
import { NodePage } from "app/session/nationalLogin/NodePage";

export const WebviewWkScreen = () => {
  const { currentAccount } = useStores().stores.accountStore;
  const finish = () => navigate("WkVerificationScreen", { accountId: currentAccount?.id });
  return <NodePage successMarker="wkresult?success" onSuccess={finish} />;
};
