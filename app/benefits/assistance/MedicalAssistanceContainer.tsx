import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { MedicalAssistancePanel } from "app/benefits/assistance/MedicalAssistancePanel";
import type { MedicalAssistanceType } from "app/benefits/assistance/MedicalAssistanceType";
import { BenefitCode } from "app/benefits/codes/BenefitCode";
import { useExpiry } from "app/benefits/codes/useExpiry";
import { useOneAccount } from "app/benefits/useOneAccount";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { Page } from "app/components/screen/Page";
import { Spinner } from "app/components/screen/Spinner";
import { useStores } from "app/core/useStores";

type MedicalAssistanceContainerProps = {
  txKey: MedicalAssistanceType;
  /** What comes before a new code; whoever has a valid one is spared it. */
  survey?: ReactNode;
  /** For another person, or after a code that has run out, it begins anew. */
  startSurvey?: () => void;
};

/** Help that one patient of the family gets for a code shown at the reception. */
export const MedicalAssistanceContainer = observer(function MedicalAssistanceContainer(
  props: MedicalAssistanceContainerProps,
) {
  const { areRightsKnown } = useStores().stores.authStore;
  return (
    <Page titleTx={`myPackage.medicalAssistance.${props.txKey}.title`}>
      <AccountChoice />
      {areRightsKnown ? <Assistance {...props} /> : <MissingProfile />}
    </Page>
  );
});

const Assistance = observer(function Assistance({ txKey, survey, startSurvey }: MedicalAssistanceContainerProps) {
  const { modalStore } = useStores().stores;
  const [benefitCode] = useState(() => new BenefitCode({ type: txKey }, modalStore));
  const { find, isHeld, isLoading, order, reset } = benefitCode;
  const { userId, dialog } = useOneAccount("myPackage.medicalAssistance.selectAccount", find);
  useEffect(() => reset, [reset]);
  useExpiry(benefitCode, userId);
  const isSearching = isHeld === undefined;
  useEffect(() => {
    if (isSearching) startSurvey?.();
  }, [isSearching, startSurvey]);
  return (
    <>
      {survey && isHeld === undefined && isLoading && <Spinner />}
      {survey && isHeld === false && survey}
      {(!survey || isHeld) && (
        <MedicalAssistancePanel txKey={txKey} benefitCode={benefitCode} onGetCodePress={() => order(userId)} />
      )}
      {dialog}
    </>
  );
});
