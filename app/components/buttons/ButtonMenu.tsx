import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { Touchable, type TouchableProps } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type ButtonMenuProps = TouchableProps & {
  tx?: TxKey;
  text?: string;
  textPreset?: TextPreset;
  textStyle?: StyleProp<TextStyle>;
  icon?: Icons;
  iconSize?: number;
  iconStyle?: StyleProp<ImageStyle>;
  rightIcon?: Icons;
  rightIconSize?: number;
  rightIconStyle?: StyleProp<ImageStyle>;
  showRightIcon?: boolean;
};

/** One row of a menu. */
export const ButtonMenu = ({
  tx,
  text,
  textPreset,
  textStyle,
  icon,
  iconSize = 18,
  iconStyle,
  rightIcon = Icons.RIGHT_ARROW,
  rightIconSize = 16,
  rightIconStyle,
  showRightIcon = false,
  style,
  ...rest
}: ButtonMenuProps) => (
  <Touchable {...rest} style={[styles.row, style]}>
    <Icon icon={icon} size={iconSize} style={iconStyle} containerStyle={styles.icon} />
    <Text preset={textPreset} tx={tx} text={text} style={[styles.label, textStyle]} />
    {showRightIcon && <Icon icon={rightIcon} size={rightIconSize} style={rightIconStyle} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingVertical: spacing.xs },
  icon: { marginRight: spacing.s },
  label: { flex: 1 },
});
