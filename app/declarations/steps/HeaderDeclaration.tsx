import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { StepIndicator } from "app/components/screen/StepIndicator";
import type { ValueOf } from "app/core/enums";

export const DeclarationHeaderStatus = {
  DOCTOR_LEVEL: "doctorLevel",
  MIDWIFE_LEVEL: "midwifeLevel",
  NURSE_LEVEL: "nurseLevel",
  PATIENT_LEVEL: "patientLevel",
} as const;
export type DeclarationHeaderStatus = ValueOf<typeof DeclarationHeaderStatus>;

type HeaderDeclarationProps = { isMidwife: boolean; level: DeclarationHeaderStatus; style?: StyleProp<ViewStyle> };

const { PATIENT_LEVEL, DOCTOR_LEVEL, NURSE_LEVEL, MIDWIFE_LEVEL } = DeclarationHeaderStatus;

/** How far the form of a declaration is. */
export const HeaderDeclaration = ({ isMidwife, level, style }: HeaderDeclarationProps) => {
  const steps = [
    { id: PATIENT_LEVEL, tx: "declaration.patientDataBreak" },
    { id: DOCTOR_LEVEL, tx: "declaration.doctorDataBreak" },
    { id: NURSE_LEVEL, tx: "declaration.nurseDataBreak" },
    ...(isMidwife ? [{ id: MIDWIFE_LEVEL, tx: "declaration.midwifeDataBreak" } as const] : []),
  ] as const;
  const reached = steps.findIndex(({ id }) => id === level);
  return (
    <StepIndicator
      style={style}
      steps={steps.map((step, index) => ({
        ...step,
        checked: index <= reached,
        // The line begins at the first circle and ends at the last.
        ...(index === 0 && { style: styles.first, textStyle: styles.firstLabel }),
        ...(index === steps.length - 1 && { style: styles.last, textStyle: styles.lastLabel }),
      }))}
    />
  );
};

const styles = StyleSheet.create({
  first: { alignItems: "flex-start" },
  firstLabel: { textAlign: "left" },
  last: { alignItems: "flex-end" },
  lastLabel: { textAlign: "right" },
});
