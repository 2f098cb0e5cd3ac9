import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type ButtonHintProps = Omit<ButtonProps, "style"> & {
  /** Tells why the button isn't available; without it, it is. */
  onPressHint?: () => void;
};

/** A button that, where it isn't available, offers to tell why. */
export const ButtonHint = ({ onPressHint, ...button }: ButtonHintProps) => (
  <View style={styles.row}>
    <Button {...button} {...(onPressHint && UNAVAILABLE)} style={styles.button} />
    {onPressHint && !button.isLoading && (
      <Icon
        icon={Icons.QUESTION}
        size={20}
        style={styles.icon}
        accessibilityLabel={translate("content.whyUnavailable")}
        onPress={onPressHint}
      />
    )}
  </View>
);

const UNAVAILABLE = { preset: "secondaryDisabled", disabled: true } as const;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xs },
  button: { flex: 1 },
  icon: { tintColor: color.primary },
});
