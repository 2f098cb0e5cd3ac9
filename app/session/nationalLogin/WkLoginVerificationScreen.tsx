import { type NavigationProp, type ParamListBase, useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { DATA_STATUS } from "app/api/results";
import { Loading } from "app/components/screen/Loading";
import { useStores } from "app/core/useStores";
import { NodeOutcome } from "app/session/nationalLogin/NodeOutcome";
import { useRequestId } from "app/session/nationalLogin/useRequestId";
import { LoginScreenName } from "app/session/screenNames";

export const WkLoginVerificationScreen = () => {
  const { authStore } = useStores().stores;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const samlRequestId = useRequestId();
  const [dataStatus, setDataStatus] = useState<DATA_STATUS>(DATA_STATUS.PENDING);

  useFocusEffect(
    useCallback(() => {
      authStore.verifyWkLogin(samlRequestId, setDataStatus, () => authStore.getUserData());
    }, [authStore, samlRequestId]),
  );

  // After a success the signed-in app takes this screen's place.
  if (dataStatus !== DATA_STATUS.REJECTED) return <Loading isLoading />;
  return (
    <NodeOutcome
      titleTx="accountValidation.wkLoginFail"
      descriptionTx="accountValidation.wkLoginFailDesc"
      buttonTx="common.back"
      onPress={() => navigation.reset({ index: 0, routes: [{ name: LoginScreenName.Login }] })}
    />
  );
};
