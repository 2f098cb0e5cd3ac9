import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "app/components/Text";
import type { TextPreset } from "app/components/textPresets";
import { BULLET } from "app/core/constants";
import { color as colors } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type FormattedTextItemWebProps = {
  tx?: TxKey;
  text?: string;
  preset?: TextPreset;
  /** Of the bullet only. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The bullet row of the web version's wide layout. */
export const FormattedTextItemWeb = ({
  tx,
  text,
  preset = "regular",
  color = colors.primary,
  style,
}: FormattedTextItemWebProps) => (
  <View style={[styles.row, style]}>
    <Text preset={preset} text={BULLET} style={[styles.bullet, { color }]} />
    <Text preset={preset} tx={tx} text={text} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  bullet: { marginRight: spacing.xxs, fontSize: 40, lineHeight: 25 },
  text: { flex: 1 },
});
