import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import type { ChangeOutcome } from "app/api/results";
import { BackButton } from "app/components/screen/BackButton";
import { Loading } from "app/components/screen/Loading";
import { NodeOutcome } from "app/components/screen/NodeOutcome";
import { InfolineNumber } from "app/components/texts/InfolineNumber";
import { SIGNING_DOCUMENTS_STORAGE_KEY } from "app/core/constants";
import type { DeclarationSigningSession } from "app/core/entities/declaration";
import { DeclarationStartingRoute } from "app/core/enums";
import { dropHandover, readHandover } from "app/core/handover";
import { finishWith, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

const TEXTS = { done: "success", refused: "failure", unknown: "unconfirmed" } as const;

/** The signature itself may stand, and only its way to us be cut. */
const isCut = (outcome: ChangeOutcome) =>
  outcome.kind === "unknown" || (outcome.kind === "refused" && outcome.status === undefined);

const endJourney = () => {
  if (isWeb) dropHandover(SIGNING_DOCUMENTS_STORAGE_KEY);
};

/** Fetches what the patient has signed at the national login node, and says what came of it. */
export const VerifyWKDocumentSignatureScreen = ({ navigation, route }: ScreenProps<"VerifyWKDocumentSignature">) => {
  const { authStore, declarationStore } = useStores().stores;
  const session = useRef<DeclarationSigningSession | null>(null);
  const [outcome, setOutcome] = useState<ChangeOutcome>();

  const finishSigning = async () => {
    if (!session.current) return;
    setOutcome(undefined);
    const next = await declarationStore.documentSignatureRetrieveAndSend(session.current);
    // A reload sends nothing once more that has arrived.
    if (!isCut(next)) endJourney();
    setOutcome(next);
  };
  const start = useEffectEvent(async () => {
    // Anybody could send a link to the address that leads back to the web version.
    session.current = isWeb
      ? await readHandover<DeclarationSigningSession>(SIGNING_DOCUMENTS_STORAGE_KEY, authStore.lastUserId)
      : (route.params ?? null);
    if (session.current) await finishSigning();
    else navigation.replace("Management");
  });
  useEffect(() => {
    start();
    return endJourney;
  }, []);

  const leave = () => {
    declarationStore.setDeclarationStartingRoute(DeclarationStartingRoute.MENU);
    // The menu stands beside the pages there, and a reset would keep this one for the browser's back button.
    if (isWeb) return navigation.replace("Management");
    finishWith(navigation, "HomeMenu");
    navigate("DeclarationNavigator", { screen: "Management", accountId: session.current?.userId });
  };

  const texts = outcome && (`declaration.profileTrust.documentSignature.${TEXTS[outcome.kind]}` as const);
  return (
    <>
      <BackButton onPress={() => outcome && leave()} />
      {texts ? (
        <NodeOutcome
          titleTx={`${texts}.title`}
          descriptionTx={`${texts}.description`}
          buttonTx="common.back"
          onPress={leave}
          onTryAgain={isCut(outcome) ? finishSigning : undefined}
        >
          {outcome.kind === "refused" && <InfolineNumber preset="linkColored" style={styles.phone} />}
        </NodeOutcome>
      ) : (
        <Loading isLoading />
      )}
    </>
  );
};

const styles = StyleSheet.create({ phone: { lineHeight: 24 } });
