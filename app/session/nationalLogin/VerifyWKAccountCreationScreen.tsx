import { useEffect, useState } from "react";
import { DATA_STATUS } from "app/api/results";
import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { USER_DATA_STORAGE_KEY } from "app/core/constants";
import { takeHandover } from "app/core/handover";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { useRequestId } from "app/session/nationalLogin/useRequestId";
import { showMailbox } from "app/session/registration/showMailbox";
import type { RegistrationData } from "app/session/userApi";

export const VerifyWKAccountCreationScreen = ({ navigation }: ScreenProps<"VerifyWKAccountCreation">) => {
  const { authStore } = useStores().stores;
  const samlRequestId = useRequestId();
  const [dataStatus, setDataStatus] = useState<DATA_STATUS>(DATA_STATUS.PENDING);

  useEffect(() => {
    const onSuccess = () => showMailbox(navigation);
    const createAccount = async () => {
      if (!isWeb) {
        authStore.nationalLogin.accountWkVerification(samlRequestId, setDataStatus, onSuccess);
        return;
      }
      // The page was away at the node, so what the patient had typed is in the browser's storage only.
      const typed = await takeHandover<RegistrationData>(USER_DATA_STORAGE_KEY);
      if (typed) authStore.nationalLogin.accountWkVerification(samlRequestId, setDataStatus, onSuccess, typed);
      else setDataStatus(DATA_STATUS.REJECTED);
    };
    createAccount();
  }, [authStore, navigation, samlRequestId]);

  if (dataStatus === DATA_STATUS.PENDING) return <Loading isLoading />;
  if (dataStatus === DATA_STATUS.FULFILLED) return null;
  return (
    <NodeOutcome
      titleTx="accountValidation.wkAccountCreationFailed"
      descriptionTx="accountValidation.wkAccountCreationFailedDescription"
      buttonTx="common.back"
      onPress={() => navigation.replace("LoginNavigator")}
    />
  );
};
