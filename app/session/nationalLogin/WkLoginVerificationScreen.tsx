import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { DATA_STATUS } from "app/api/results";
import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { LOGIN_DEPARTURE_STORAGE_KEY } from "app/core/constants";
import { takeHandover } from "app/core/handover";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { useRequestId } from "app/session/nationalLogin/useRequestId";

export const WkLoginVerificationScreen = () => {
  const { nationalLogin } = useStores().stores.authStore;
  const navigation = useNavigation();
  const samlRequestId = useRequestId();
  const [dataStatus, setDataStatus] = useState<DATA_STATUS>(DATA_STATUS.PENDING);

  useFocusEffect(
    useCallback(() => {
      const signIn = async () => {
        // What leads back is a mere address, which anybody could send in a link.
        const hasSetOut = !isWeb || (await takeHandover(LOGIN_DEPARTURE_STORAGE_KEY));
        if (!hasSetOut) setDataStatus(DATA_STATUS.REJECTED);
        else nationalLogin.verifyWkLogin(samlRequestId, setDataStatus);
      };
      signIn();
    }, [nationalLogin, samlRequestId]),
  );

  // After a success the signed-in app takes this screen's place.
  if (dataStatus !== DATA_STATUS.REJECTED) return <Loading isLoading />;
  return (
    <NodeOutcome
      titleTx="accountValidation.wkLoginFail"
      descriptionTx="accountValidation.wkLoginFailDesc"
      buttonTx="common.back"
      onPress={() => navigation.reset({ index: 0, routes: [{ name: "Login" }] })}
    />
  );
};
