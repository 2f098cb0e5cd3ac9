import type { ReactNode } from "react";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { goBack } from "app/core/navigation/navigationService";
import { type ReferralStep, ReferralStepIndicator } from "app/occupational/form/ReferralStepIndicator";

type ReferralFormStepProps = { currentStep: ReferralStep; children: ReactNode };

/** The common frame of the steps that are as long as their questions. */
export const ReferralFormStep = ({ currentStep, children }: ReferralFormStepProps) => (
  <Screen
    preset="scroll"
    unsafe
    safeAreaEdges={["bottom"]}
    headerOptions={{ headerTx: "occupationalMedicine.form.title", fixed: true, onLeftPress: goBack }}
    childContainerStyle={pageContent}
  >
    <ReferralStepIndicator currentStep={currentStep} />
    {children}
  </Screen>
);
