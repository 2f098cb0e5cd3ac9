import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";

type ButtonHintProps = Omit<ButtonProps, "goArrow" | "goArrowColor"> & { onPressHint?: () => void };

/** A button that, while it is not available, offers to tell why. */
export const ButtonHint = ({ onPressHint, disabled, isLoading, style, ...button }: ButtonHintProps) => (
  <View style={styles.box}>
    <Button {...button} disabled={disabled} isLoading={isLoading} style={[style, disabled && styles.dimmed]} />
    {disabled && !isLoading && (
      <View pointerEvents="box-none" style={styles.hint}>
        <Icon
          icon={Icons.QUESTION_THIN}
          size={20}
          style={styles.icon}
          accessibilityLabel={translate("content.whyUnavailable")}
          onPress={onPressHint}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: "center" },
  dimmed: { opacity: 0.3 },
  hint: { position: "absolute", top: 0, bottom: 0, right: 16, justifyContent: "center" },
  icon: { tintColor: color.primary },
});
