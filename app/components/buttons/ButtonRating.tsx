import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { labelWith } from "app/core/helpers/labelWith";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type ButtonRatingProps = {
  tx: TxKey;
  style?: StyleProp<ViewStyle>;
  onPressRate: () => unknown;
  onPressClose: () => void;
};

/** A bar that asks for a rating and can be sent away. */
export const ButtonRating = ({ tx, style, onPressRate, onPressClose }: ButtonRatingProps) => (
  <View style={[styles.bar, style]}>
    <Touchable style={styles.rate} onPress={onPressRate}>
      <Text preset="smallTighter" tx={tx} />
    </Touchable>
    <Icon
      icon={Icons.CLOSE}
      accessibilityLabel={labelWith("common.hide", translate(tx))}
      style={styles.close}
      containerStyle={styles.closeArea}
      onPress={onPressClose}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "stretch",
    marginBottom: spacing.xxxs,
    borderRadius: rounding.xxxs,
    backgroundColor: color.secondary,
  },
  // The two areas share the bar between them, so that no press on it falls beside both.
  rate: { flex: 1, justifyContent: "center", paddingVertical: spacing.xs, paddingLeft: spacing.xs },
  closeArea: { justifyContent: "center", paddingHorizontal: spacing.xs },
  close: { tintColor: color.text },
});
