import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { EXTENSION_STORAGE_KEY, HOME_DEFAULT_PATH } from "app/core/constants";
import { readHandover } from "app/core/handover";
import { resetRoute } from "app/core/navigation/navigationService";
import type { OwnOrChild } from "app/core/navigation/RouteParams";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { useNodeAnswer } from "app/session/nationalLogin/useNodeAnswer";

const OUTCOMES = {
  done: { titleTx: "accountValidation.wkSuccess", descriptionTx: "accountValidation.wkSuccessDesc" },
  refused: { titleTx: "accountValidation.wkFail", descriptionTx: "accountValidation.wkFailDesc" },
  unknown: { titleTx: "error.somethingWentWrong", descriptionTx: "accountValidation.wkNoAnswer" },
} as const;

const goHome = () => resetRoute(0, [{ name: HOME_DEFAULT_PATH }]);

export const WkVerificationScreen = ({ route }: ScreenProps<"WkVerificationScreen">) => {
  const { authStore } = useStores().stores;
  const { nationalLogin, profile } = authStore;
  const { answer, askAgain } = useNodeAnswer(async () => {
    // What leads back to the web version is a mere address, which tells nothing, and which anybody could send in a link.
    const extended = isWeb
      ? await readHandover<NonNullable<OwnOrChild>>(EXTENSION_STORAGE_KEY, authStore.lastUserId)
      : (route.params ?? {});
    if (!extended) {
      // A link has led here, or the page was loaded anew after the answer.
      goHome();
      return undefined;
    }
    const outcome = await nationalLogin.extendAccount(extended.childId);
    if (outcome === "done") profile.getUserData();
    return outcome;
  }, EXTENSION_STORAGE_KEY);

  if (!answer) return <Loading isLoading />;
  return (
    <NodeOutcome
      {...OUTCOMES[answer]}
      buttonTx="common.goNext"
      onPress={goHome}
      onTryAgain={answer === "unknown" ? askAgain : undefined}
    />
  );
};
