import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { translate } from "app/core/translate";

type IconBasketProps = {
  itemsInCart: number;
  onPress?: () => void;
  size?: number;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const TOUCH_MARGIN = { top: 7, bottom: 7, left: 7, right: 7 };

/** The cart with the number of visits in it. */
export const IconBasket = ({ itemsInCart, onPress, size = 30, style, containerStyle }: IconBasketProps) => {
  return (
    <Touchable
      accessibilityLabel={translate("content.cart", { count: itemsInCart })}
      disabled={!onPress}
      hitSlop={TOUCH_MARGIN}
      style={[styles.area, { width: size, height: size }, containerStyle]}
      onPress={onPress}
    >
      <Icon icon={Icons.BASKET} size={size - 7} style={style} />
      {itemsInCart > 0 && (
        <View style={styles.badge}>
          <Text maxFontSizeMultiplier={1.2} text={String(itemsInCart)} style={styles.count} />
        </View>
      )}
    </Touchable>
  );
};

const BADGE = 18;

const styles = StyleSheet.create({
  area: { alignItems: "center", justifyContent: "center" },
  badge: {
    position: "absolute",
    top: -spacing.xxs,
    right: -spacing.xxs,
    alignItems: "center",
    minWidth: BADGE,
    paddingHorizontal: spacing.xxxs,
    borderRadius: BADGE / 2,
    backgroundColor: color.primary,
  },
  count: { color: color.textWhite, fontFamily: typography.bold, fontSize: fontSize.smallerMinus, lineHeight: BADGE },
});
