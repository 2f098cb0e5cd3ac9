import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Checkbox } from "app/components/choices/Checkbox";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

export type YesNo = "yes" | "no";

const ANSWERS: YesNo[] = ["no", "yes"];

type YesNoRadioGroupProps = {
  tx: TxKey;
  value: YesNo | null;
  onValueChange: (value: YesNo) => void;
  /** What follows from the answer. */
  children?: ReactNode;
};

export const YesNoRadioGroup = ({ tx, value, onValueChange, children }: YesNoRadioGroupProps) => (
  <View>
    <Text preset="regularBoldTighter" tx={tx} />
    <View accessibilityRole="radiogroup" accessibilityLabel={translate(tx)} style={styles.answers}>
      {ANSWERS.map((answer) => (
        <Checkbox
          key={answer}
          circle
          accessibilityRole="radio"
          tx={`common.${answer}`}
          value={value === answer}
          onToggle={() => onValueChange(answer)}
        />
      ))}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({ answers: { flexDirection: "row", columnGap: spacing.xl } });
