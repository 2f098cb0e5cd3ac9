import { useNavigation } from "@react-navigation/native";
import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { LOGIN_DEPARTURE_STORAGE_KEY } from "app/core/constants";
import { readHandover } from "app/core/handover";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { useNodeAnswer } from "app/session/nationalLogin/useNodeAnswer";
import { useRequestId } from "app/session/nationalLogin/useRequestId";

export const WkLoginVerificationScreen = () => {
  const { nationalLogin } = useStores().stores.authStore;
  const navigation = useNavigation();
  const samlRequestId = useRequestId();
  const { answer, askAgain } = useNodeAnswer(async () => {
    // What leads back is a mere address, which anybody could send in a link.
    const hasSetOut = !isWeb || (await readHandover(LOGIN_DEPARTURE_STORAGE_KEY, null)) !== null;
    return hasSetOut ? nationalLogin.signIn(samlRequestId) : "refused";
  }, LOGIN_DEPARTURE_STORAGE_KEY);

  // After a success the signed-in app takes this screen's place.
  if (!answer || answer === "done") return <Loading isLoading />;
  const isUnknown = answer === "unknown";
  return (
    <NodeOutcome
      titleTx={isUnknown ? "error.somethingWentWrong" : "accountValidation.wkLoginFail"}
      descriptionTx={isUnknown ? "accountValidation.wkNoAnswer" : "accountValidation.wkLoginFailDesc"}
      buttonTx="common.back"
      onPress={() => navigation.reset({ index: 0, routes: [{ name: "Login" }] })}
      onTryAgain={isUnknown ? askAgain : undefined}
    />
  );
};
