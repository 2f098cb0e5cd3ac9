import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { Touchable, type TouchableProps } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { getWords, Text } from "app/components/texts/Text";
import type { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { metrics } from "app/core/theme/metrics";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import type { TxKey } from "app/core/translate";

type ButtonIconProps = TouchableProps & {
  tx?: TxKey;
  text?: string;
  leftIcon?: Icons;
  rightIcon?: Icons;
  leftIconColor?: string;
  rightIconColor?: string;
  size?: number;
  preset?: keyof typeof presets;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
};

/** A small button with an icon beside its label. */
export const ButtonIcon = ({
  tx,
  text,
  leftIcon,
  rightIcon,
  leftIconColor,
  rightIconColor,
  size = 15,
  preset,
  style,
  textStyle,
  iconStyle,
  ...rest
}: ButtonIconProps) => {
  const look: Look = (preset && presets[preset]) ?? {};
  const icon = (tintColor?: string) => [look.icon, iconStyle, tintColor !== undefined && { tintColor }];
  return (
    <Touchable words={getWords({ tx, text })} {...rest} style={[styles.row, look.box, style]}>
      <Icon icon={leftIcon} size={size} style={icon(leftIconColor)} containerStyle={styles.left} />
      <Text tx={tx} text={text} style={[styles.label, look.label, textStyle]} />
      <Icon icon={rightIcon} size={size} style={icon(rightIconColor)} containerStyle={styles.right} />
    </Touchable>
  );
};

type Look = { box?: ViewStyle; label?: TextStyle; icon?: ImageStyle };

const presets = {
  bookingCard: StyleSheet.create({
    box: { borderRadius: 8, marginTop: spacing.xxs, padding: 10, width: 120, backgroundColor: palette.smokyPink },
    label: {
      textAlign: "left",
      fontSize: fontSize.smallerMinus,
      fontFamily: typography.regular,
      lineHeight: metrics.normalize(16),
      color: color.textWhite,
    },
    icon: { tintColor: color.textWhite },
  }),
  transparent: StyleSheet.create({
    box: { justifyContent: "center", marginTop: spacing.xxs },
    label: { fontFamily: typography.regular, fontSize: fontSize.regular, color: color.primary },
    icon: { tintColor: palette.brown },
  }),
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  label: { flexShrink: 1 },
  left: { marginRight: spacing.xxs },
  right: { marginLeft: spacing.xxs },
});
