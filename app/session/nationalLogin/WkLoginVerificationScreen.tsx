import { useNavigation } from "@react-navigation/native";
import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { useStores } from "app/core/useStores";
import { isReturn } from "app/platform/page";
import { useNodeAnswer } from "app/session/nationalLogin/useNodeAnswer";
import { useRequestId } from "app/session/nationalLogin/useRequestId";

export const WkLoginVerificationScreen = () => {
  const { nationalLogin } = useStores().stores.authStore;
  const navigation = useNavigation();
  const samlRequestId = useRequestId();
  // Nobody must get into a stranger's account by a link.
  const { answer, askAgain } = useNodeAnswer(async () =>
    isReturn() ? nationalLogin.signIn(samlRequestId) : "refused",
  );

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
