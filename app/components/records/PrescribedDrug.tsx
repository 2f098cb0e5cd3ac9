import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { DrugText } from "app/components/records/DrugText";
import { readDosageTimes } from "app/components/records/readDosageTimes";
import { Separator } from "app/components/screen/Separator";
import { LabelledText } from "app/components/texts/LabelledText";
import { Text } from "app/components/texts/Text";
import { DrugPrescriptionPaymentType, type PrescriptionDrug } from "app/core/entities/prescription";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

const PAYMENTS: Record<DrugPrescriptionPaymentType, TxKey> = {
  [DrugPrescriptionPaymentType.FULL]: "prescription.paymentType.full",
  [DrugPrescriptionPaymentType.PART]: "prescription.paymentType.part",
  [DrugPrescriptionPaymentType.FLAT_RATE]: "prescription.paymentType.flatRate",
  [DrugPrescriptionPaymentType.FREE]: "prescription.paymentType.free",
};

type PrescribedDrugProps = {
  drug: PrescriptionDrug;
  /** In place of how many packages there were. */
  children?: ReactNode;
};

/** One drug of a prescription. */
export const PrescribedDrug = ({ drug, children }: PrescribedDrugProps) => {
  const { name, form, pack, lag, dose, dosage, payment, orderable } = drug;
  const times = readDosageTimes(dosage);
  const paymentTx = payment && PAYMENTS[payment];
  return (
    <View style={styles.drug}>
      <DrugText name={name} form={form} pack={pack} lag={children ? undefined : lag} />
      {dose && <LabelledText labelTx="prescription.dose" text={dose.toLowerCase()} />}
      {times !== "" && <LabelledText labelTx="prescription.dosage" text={times} />}
      {paymentTx && (
        <Text preset="smallGray" text={`${translate("prescription.retribution")}: ${translate(paymentTx)}`} />
      )}
      {!orderable && <Text preset="smallGray" tx="prescription.notOrderable" />}
      {children}
      <Separator style={styles.end} />
    </View>
  );
};

const styles = StyleSheet.create({ drug: { gap: spacing.xxxs }, end: { marginTop: spacing.xxs } });
