import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Announcement } from "app/components/texts/Announcement";
import { CardName } from "app/components/texts/CardName";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import type { RecentDrugRecord } from "app/core/entities/prescription";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { MOST_PACKAGES, USUAL_PACKAGES } from "app/records/prescriptions/packages";

type MedicationQuantitySelectorProps = {
  drug: RecentDrugRecord;
  minQuantityDrugs?: number;
  updateLagForMedication: (drugId: number, delta: number) => void;
  /** Absent for the only drug. */
  onPressRemove?: () => void;
};

/** How many packages of a drug are ordered. */
export const MedicationQuantitySelector = ({
  drug: { id, name, lag },
  minQuantityDrugs = 1,
  updateLagForMedication,
  onPressRemove,
}: MedicationQuantitySelectorProps) => {
  const renderStep = (sign: string, labelTx: TxKey, delta: number, disabled: boolean) => (
    <Button
      preset={disabled ? "neutralDisabled" : "neutral"}
      text={sign}
      accessibilityLabel={translate(labelTx)}
      disabled={disabled}
      style={styles.step}
      textStyle={styles.sign}
      onPress={() => updateLagForMedication(id, delta)}
    />
  );
  return (
    <View>
      <View style={styles.row}>
        <Text preset="regularTighter" tx="drugOrder.quantityPackages" style={styles.label} />
        <CardName value={name}>
          <View style={styles.stepper}>
            {renderStep("-", "drugOrder.fewerPackages", -1, lag <= minQuantityDrugs)}
            <Announcement onlyChanges text={String(lag)} style={styles.count} />
            {renderStep("+", "drugOrder.morePackages", 1, lag >= MOST_PACKAGES)}
            {onPressRemove && <Icon icon={Icons.TRASH_CAN_RED} onPress={onPressRemove} />}
          </View>
        </CardName>
      </View>
      {lag < USUAL_PACKAGES && (
        <TextHint
          title={translate("drugOrder.increaseDrugNumber")}
          containerStyle={styles.hint}
          iconStyle={styles.icon}
        />
      )}
    </View>
  );
};

const SIZE = 44;

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.s, rowGap: spacing.xxs },
  label: { flexGrow: 1 },
  stepper: { flexDirection: "row", flexShrink: 1, alignItems: "center", columnGap: spacing.xs },
  // An enlarged page has no room for their whole width.
  step: {
    width: SIZE,
    flexShrink: 1,
    minHeight: SIZE,
    paddingVertical: 0,
    paddingHorizontal: 0,
    borderRadius: rounding.xs,
  },
  sign: { paddingHorizontal: 0 },
  count: {
    width: SIZE,
    flexShrink: 1,
    paddingVertical: spacing.xxxs,
    textAlign: "center",
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: rounding.xs,
  },
  hint: { backgroundColor: palette.orange },
  icon: { tintColor: color.text },
});
