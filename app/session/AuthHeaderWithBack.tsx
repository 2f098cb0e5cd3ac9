import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type AuthHeaderWithBackProps = { children?: ReactNode; onPress: () => void; style?: StyleProp<ViewStyle> };

/** A logo or a title in the middle, with the way back at its left. */
export const AuthHeaderWithBack = ({ children, onPress, style }: AuthHeaderWithBackProps) => (
  <View style={[styles.row, style]}>
    <Icon
      icon={Icons.BACK}
      size={20}
      style={styles.icon}
      containerStyle={styles.back}
      accessibilityLabel={translate("common.back")}
      onPress={onPress}
    />
    {children}
  </View>
);

const BUTTON_SIZE = 44;

const styles = StyleSheet.create({
  row: { minHeight: BUTTON_SIZE, justifyContent: "center", alignItems: "center", paddingHorizontal: BUTTON_SIZE },
  back: {
    position: "absolute",
    left: -spacing.xs,
    top: 0,
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: "center",
    justifyContent: "center",
  },
  icon: { tintColor: color.text },
});
