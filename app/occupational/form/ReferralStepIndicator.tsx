import { StyleSheet } from "react-native";
import { StepIndicator } from "app/components/screen/StepIndicator";

const STEPS = ["companyDetails", "referralDetails", "harmfulFactors"] as const;

export type ReferralStep = (typeof STEPS)[number];

/** How far the referral is typed in. */
export const ReferralStepIndicator = ({ currentStep }: { currentStep: ReferralStep }) => (
  <StepIndicator
    steps={STEPS.map((id, index) => ({
      id,
      tx: `occupationalMedicine.form.${id}` as const,
      checked: index <= STEPS.indexOf(currentStep),
      // The line begins at the first circle and ends at the last.
      ...(index === 0 && { style: styles.first, textStyle: styles.firstLabel }),
      ...(index === STEPS.length - 1 && { style: styles.last, textStyle: styles.lastLabel }),
    }))}
  />
);

const styles = StyleSheet.create({
  first: { alignItems: "flex-start" },
  firstLabel: { textAlign: "left" },
  last: { alignItems: "flex-end" },
  lastLabel: { textAlign: "right" },
});
