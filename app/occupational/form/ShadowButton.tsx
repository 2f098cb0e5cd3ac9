import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { FormButton } from "app/components/buttons/FormButton";
import { spacing } from "app/core/theme/spacing";
import { footPanel } from "app/core/theme/surfaces";
import type { TxKey } from "app/core/translate";

type ShadowButtonProps = {
  txButton: TxKey;
  disabled?: boolean;
  onPress: () => unknown;
  /** Above the button. */
  children?: ReactNode;
};

/** A panel at the bottom of the window, under which the screen scrolls away. */
export const ShadowButton = ({ txButton, disabled = false, onPress, children }: ShadowButtonProps) => (
  <View style={styles.panel}>
    <View style={styles.content}>
      {children}
      <FormButton isReady={!disabled} tx={txButton} onPress={onPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { ...footPanel, padding: spacing.s },
  content: { width: "100%", maxWidth: 560, alignSelf: "center", gap: spacing.xs },
});
