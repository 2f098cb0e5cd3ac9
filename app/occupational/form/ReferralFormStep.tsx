import type { ReactNode } from "react";
import { Page } from "app/components/screen/Page";
import { type ReferralStep, ReferralStepIndicator } from "app/occupational/form/ReferralStepIndicator";

type ReferralFormStepProps = { currentStep: ReferralStep; children: ReactNode };

/** The common frame of the steps that are as long as their questions. */
export const ReferralFormStep = ({ currentStep, children }: ReferralFormStepProps) => (
  <Page endMatters titleTx="occupationalMedicine.form.title">
    <ReferralStepIndicator currentStep={currentStep} />
    {children}
  </Page>
);
