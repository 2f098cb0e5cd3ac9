import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { FormButton } from "app/components/buttons/FormButton";
import { color } from "app/core/theme/color";
import { rounding } from "app/core/theme/rounding";
import { SHADOW_BIG } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type ShadowButtonProps = {
  txButton: TxKey;
  disabled?: boolean;
  isLoading?: boolean;
  onPress: () => unknown;
  /** Above the button. */
  children?: ReactNode;
};

/** A panel at the bottom of the window, under which the screen scrolls away. */
export const ShadowButton = ({ txButton, disabled = false, isLoading, onPress, children }: ShadowButtonProps) => (
  <View style={styles.panel}>
    <View style={styles.content}>
      {children}
      <FormButton isReady={!disabled} tx={txButton} isLoading={isLoading} onPress={onPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    ...SHADOW_BIG,
    // Upwards: the list goes on above it.
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.2,
    padding: spacing.s,
    borderTopLeftRadius: rounding.s,
    borderTopRightRadius: rounding.s,
    backgroundColor: color.background,
  },
  content: { width: "100%", maxWidth: 560, alignSelf: "center", gap: spacing.xs },
});
