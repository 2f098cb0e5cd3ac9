import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import type { TxKey, TxOptions } from "app/core/translate";

type ButtonIconWithSubtitleProps = {
  title?: string;
  titleTx?: TxKey;
  txOptions?: TxOptions;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleTx?: TxKey;
  subtitleStyle?: StyleProp<TextStyle>;
  rightIconSize?: number;
  /** What it opens is on its way. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress?: () => unknown;
};

/** A large menu tile. */
export const ButtonIconWithSubtitle = ({
  title,
  titleTx,
  txOptions,
  titleStyle,
  subtitle,
  subtitleTx,
  subtitleStyle,
  rightIconSize = 20,
  isLoading = false,
  style,
  testID,
  onPress,
}: ButtonIconWithSubtitleProps) => (
  <Touchable testID={testID} style={[styles.tile, style]} onPress={onPress}>
    <View style={styles.texts}>
      <Text tx={titleTx} txOptions={txOptions} text={title} style={[styles.title, titleStyle]} />
      {Boolean(subtitleTx || subtitle) && (
        <Text tx={subtitleTx} text={subtitle} style={[styles.subtitle, subtitleStyle]} />
      )}
    </View>
    {isLoading ? <Spinner /> : <Icon icon={Icons.RIGHT_ARROW} size={rightIconSize} style={styles.arrow} />}
  </Touchable>
);

const styles = StyleSheet.create({
  tile: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 80,
    paddingHorizontal: spacing.s,
    borderRadius: rounding.xs,
    backgroundColor: palette.lightPink,
  },
  texts: { flex: 1, paddingVertical: spacing.xxs },
  title: { fontFamily: typography.bold },
  subtitle: { color: color.border, lineHeight: 24 },
  arrow: { tintColor: color.border },
});
