import { useRef } from "react";
import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { USER_DATA_STORAGE_KEY } from "app/core/constants";
import { readHandover, saveHandover } from "app/core/handover";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { useNodeAnswer } from "app/session/nationalLogin/useNodeAnswer";
import { useRequestId } from "app/session/nationalLogin/useRequestId";
import { showMailbox } from "app/session/registration/showMailbox";
import type { RegistrationData } from "app/session/userApi";

export type TypedRegistration = {
  data: RegistrationData;
  /** It has been sent before, and no answer is known. The account may be there. */
  isUnclear?: boolean;
};

export const VerifyWKAccountCreationScreen = ({ navigation }: ScreenProps<"VerifyWKAccountCreation">) => {
  const { nationalLogin, registration } = useStores().stores.authStore;
  const samlRequestId = useRequestId();
  const typed = useRef<TypedRegistration | null>(isWeb ? null : { data: registration.registrationData });
  const { answer, askAgain } = useNodeAnswer(async () => {
    // The page was away at the node, so what the patient had typed is in the browser's storage only.
    typed.current ??= await readHandover<TypedRegistration>(USER_DATA_STORAGE_KEY, null);
    if (!typed.current) return "unknown";
    const { data, isUnclear } = typed.current;
    if (isUnclear) registration.setUnclearPesel(data.pesel);
    // For whoever loads the page anew before it is known what has become of it.
    if (isWeb) await saveHandover(USER_DATA_STORAGE_KEY, { data, isUnclear: true }, null);
    const outcome = await nationalLogin.createAccount(samlRequestId, data);
    if (outcome === "done") showMailbox(navigation);
    return outcome;
  }, USER_DATA_STORAGE_KEY);

  if (!answer) return <Loading isLoading />;
  if (answer === "done") return null;
  const isUnknown = answer === "unknown";
  return (
    <NodeOutcome
      titleTx={isUnknown ? "error.somethingWentWrong" : "accountValidation.wkAccountCreationFailed"}
      descriptionTx={
        isUnknown ? "auth.registrationUnconfirmed" : "accountValidation.wkAccountCreationFailedDescription"
      }
      buttonTx="common.back"
      onPress={() => navigation.replace("LoginNavigator")}
      onTryAgain={isUnknown && typed.current ? askAgain : undefined}
    />
  );
};
