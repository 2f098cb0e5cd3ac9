import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { FormattedTextVariant } from "app/core/AlertModalConfig";
import { color as colors } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

export const BULLET = "•";

type FormattedTextItemProps = {
  variant?: FormattedTextVariant;
  tx?: TxKey;
  text?: string;
  /** Counted from 0, for the number of a numbered row. */
  index?: number;
  preset?: TextPreset;
  /** Of the bullet only. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** One row of a bullet list or a numbered list. */
export const FormattedTextItem = ({
  variant = FormattedTextVariant.BulletListText,
  tx,
  text,
  index = 0,
  preset = "regularTighter",
  color,
  style,
}: FormattedTextItemProps) => {
  if (variant === FormattedTextVariant.BulletListText) {
    return (
      <View style={[presets.bullet.bulletItemRow, style]}>
        <Text
          aria-hidden
          preset={preset}
          text={BULLET}
          style={[presets.bullet.bullet, color !== undefined && { color }]}
        />
        <Text preset={preset} tx={tx} text={text} style={presets.bullet.bulletText} />
      </View>
    );
  }
  if (variant === FormattedTextVariant.NumberedListText) {
    return (
      <View accessible style={[presets.number.numberListItemRow, style]}>
        <Text preset={preset} text={`${index + 1}.`} />
        <Text preset={preset} tx={tx} text={text} style={presets.number.numberListText} />
      </View>
    );
  }
  return null;
};

const numberRow: ViewStyle = { flexDirection: "row", paddingHorizontal: spacing.xxs };

export const presets = {
  bullet: StyleSheet.create({
    bulletItemRow: { flexDirection: "row" },
    bullet: { marginRight: spacing.xxs },
    bulletText: { flex: 1 },
  }),
  bulletWeb: StyleSheet.create({
    bulletItemRow: { flexDirection: "row" },
    bullet: { marginRight: spacing.xxs, fontSize: 40, lineHeight: 25, color: colors.primary },
    bulletText: { flex: 1 },
  }),
  number: StyleSheet.create({
    numberListItemRow: { ...numberRow, paddingVertical: spacing.xs },
    numberListItemRowNoPaddingVertical: numberRow,
    numberListText: { flex: 1, marginLeft: spacing.xs },
  }),
};
