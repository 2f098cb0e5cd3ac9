import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type TextSectionProps = {
  leftTx?: TxKey;
  leftText?: string;
  leftTextPreset?: TextPreset;
  rightTx?: TxKey;
  rightText?: string;
  rightTextPreset?: TextPreset;
  style?: StyleProp<ViewStyle>;
};

/** A value under its label. */
export const TextSection = ({
  leftTx,
  leftText,
  leftTextPreset = "smallerBold",
  rightTx,
  rightText,
  rightTextPreset = "regularTighter",
  style,
}: TextSectionProps) => (
  <View style={[styles.section, style]}>
    <Text preset={leftTextPreset} tx={leftTx} text={leftText} />
    <Text preset={rightTextPreset} tx={rightTx} text={rightText} />
  </View>
);

const styles = StyleSheet.create({ section: { marginVertical: spacing.xxxs } });
