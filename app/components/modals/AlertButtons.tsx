import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { useSharedWidth } from "app/components/modals/useSharedWidth";
import type { AlertButton, AlertModalConfig } from "app/core/AlertModalConfig";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";

type AlertButtonsProps = Pick<AlertModalConfig, "buttonsVertical" | "buttonsContainerStyle" | "buttonStyle"> & {
  buttons: AlertButton[];
};

export const AlertButtons = ({ buttons, buttonsVertical, buttonsContainerStyle, buttonStyle }: AlertButtonsProps) => {
  const sharedWidth = useSharedWidth();
  return (
    <View
      style={[
        styles.row,
        (buttonsVertical || buttons.length < 2) && styles.indented,
        buttonsVertical && styles.column,
        buttonsContainerStyle,
      ]}
    >
      {buttons.map(({ title, preset, onPress }) => (
        <Button
          key={title}
          text={title}
          preset={preset}
          style={[styles.button, buttonsVertical ? styles.fullWidth : sharedWidth, buttonStyle]}
          onPress={onPress}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", padding: spacing.xs },
  column: { flexDirection: "column", flexWrap: "nowrap", alignItems: "center" },
  indented: { paddingHorizontal: spacing.s },
  button: {
    marginHorizontal: spacing.xxxs,
    marginVertical: spacing.xxs,
    paddingHorizontal: 0,
    borderRadius: rounding.xs,
    maxWidth: 300,
  },
  fullWidth: { width: "100%" },
});
