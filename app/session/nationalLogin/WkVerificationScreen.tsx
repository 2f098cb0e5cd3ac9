import { useEffect, useState } from "react";
import { DATA_STATUS } from "app/api/results";
import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { resetRoot } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

export const WkVerificationScreen = () => {
  const { authStore } = useStores().stores;
  const [dataStatus, setDataStatus] = useState<DATA_STATUS>(DATA_STATUS.PENDING);

  useEffect(() => {
    authStore.nationalLogin.verifyWkAccountExtension(setDataStatus, () => authStore.profile.getUserData());
  }, [authStore]);

  if (dataStatus === DATA_STATUS.PENDING) return <Loading isLoading />;
  const isExtended = dataStatus === DATA_STATUS.FULFILLED;
  return (
    <NodeOutcome
      titleTx={isExtended ? "accountValidation.wkSuccess" : "accountValidation.wkFail"}
      descriptionTx={isExtended ? "accountValidation.wkSuccessDesc" : "accountValidation.wkFailDesc"}
      buttonTx="common.goNext"
      onPress={() => resetRoot({ index: 0, routes: [{ name: HOME_DEFAULT_PATH }] })}
    />
  );
};
