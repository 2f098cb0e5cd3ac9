import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { resetRoute } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";
import { useNodeAnswer } from "app/session/nationalLogin/useNodeAnswer";

const OUTCOMES = {
  done: { titleTx: "accountValidation.wkSuccess", descriptionTx: "accountValidation.wkSuccessDesc" },
  refused: { titleTx: "accountValidation.wkFail", descriptionTx: "accountValidation.wkFailDesc" },
  unknown: { titleTx: "error.somethingWentWrong", descriptionTx: "accountValidation.wkNoAnswer" },
} as const;

export const WkVerificationScreen = () => {
  const { accountStore, authStore } = useStores().stores;
  const { nationalLogin, profile } = authStore;
  const { answer, askAgain } = useNodeAnswer(async () => {
    const outcome = await nationalLogin.extendAccount(accountStore.currentUser);
    if (outcome === "done") profile.getUserData();
    return outcome;
  });

  if (!answer) return <Loading isLoading />;
  return (
    <NodeOutcome
      {...OUTCOMES[answer]}
      buttonTx="common.goNext"
      onPress={() => resetRoute(0, [{ name: HOME_DEFAULT_PATH }])}
      onTryAgain={answer === "unknown" ? askAgain : undefined}
    />
  );
};
