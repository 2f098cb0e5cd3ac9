import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import { DATA_STATUS } from "app/api/results";
import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { InfolineNumber } from "app/components/texts/InfolineNumber";
import { HOME_DEFAULT_PATH, SIGNING_DOCUMENTS_STORAGE_KEY } from "app/core/constants";
import type { DeclarationSigningSession } from "app/core/entities/declaration";
import { DeclarationStartingRoute } from "app/core/enums";
import { resetRoot } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { onBackPress } from "app/platform/backButton";
import { isWeb } from "app/platform/flags";
import { takeHandover } from "app/platform/handover";

/** Fetches what the patient has signed at the national login node, and says what came of it. */
export const VerifyWKDocumentSignatureScreen = ({ navigation, route }: ScreenProps<"VerifyWKDocumentSignature">) => {
  const { declarationStore } = useStores().stores;
  const [dataStatus, setDataStatus] = useState<DATA_STATUS>(DATA_STATUS.PENDING);

  const finishSigning = useEffectEvent(async () => {
    // Anybody could send a link to the address that leads back to the web version.
    const session = isWeb ? await takeHandover<DeclarationSigningSession>(SIGNING_DOCUMENTS_STORAGE_KEY) : route.params;
    if (!session) {
      navigation.replace("Management");
      return;
    }
    const isSigned = await declarationStore.documentSignatureRetrieveAndSend(session);
    setDataStatus(isSigned ? DATA_STATUS.FULFILLED : DATA_STATUS.REJECTED);
  });
  useEffect(() => {
    finishSigning();
  }, []);

  const isPending = dataStatus === DATA_STATUS.PENDING;
  const leave = () => {
    declarationStore.setDeclarationStartingRoute(DeclarationStartingRoute.MENU);
    resetRoot({
      index: 2,
      routes: [{ name: HOME_DEFAULT_PATH }, { name: "HomeMenu" }, { name: "DeclarationNavigator" }],
    });
  };
  const handleBackPress = useEffectEvent(() => {
    if (!isPending) leave();
    return true;
  });
  useEffect(() => onBackPress(() => handleBackPress()), []);

  if (isPending) return <Loading isLoading />;
  const isSigned = dataStatus === DATA_STATUS.FULFILLED;
  const outcome = `declaration.profileTrust.documentSignature.${isSigned ? "success" : "failure"}` as const;
  return (
    <NodeOutcome
      titleTx={`${outcome}.title`}
      descriptionTx={`${outcome}.description`}
      buttonTx="common.back"
      onPress={leave}
    >
      {!isSigned && <InfolineNumber preset="linkColored" style={styles.phone} />}
    </NodeOutcome>
  );
};

const styles = StyleSheet.create({ phone: { lineHeight: 24 } });
