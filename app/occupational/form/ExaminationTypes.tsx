import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { SMALL_SCREEN_MAX_WIDTH } from "app/core/constants";
import type { ExaminationType } from "app/core/entities/occupational";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

const TYPES = [
  ["Preliminary", "occupationalMedicine.referralDetails.examinationTypes.preliminary"],
  ["Periodic", "occupationalMedicine.referralDetails.examinationTypes.periodic"],
  ["CheckUp", "occupationalMedicine.referralDetails.examinationTypes.control"],
] as const satisfies [ExaminationType, TxKey][];

type ExaminationTypesProps = {
  /** The question above them. */
  label: string;
  value: ExaminationType | null;
  windowWidth: number;
  onChange: (type: ExaminationType) => void;
};

export const ExaminationTypes = ({ label, value, windowWidth, onChange }: ExaminationTypesProps) => {
  const isRow = windowWidth > SMALL_SCREEN_MAX_WIDTH;
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={[styles.types, isRow && styles.row]}>
      {TYPES.map(([type, tx]) => (
        <Button
          key={type}
          accessibilityRole="radio"
          aria-checked={type === value}
          preset={type === value ? "thirdSelected" : "third"}
          tx={tx}
          style={isRow && styles.share}
          onPress={() => onChange(type)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  types: { gap: spacing.xxs },
  row: { flexDirection: "row" },
  share: { flex: 1 },
});
