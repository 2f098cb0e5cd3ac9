import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { pressBack } from "app/platform/backButton";
import { isIOS } from "app/platform/flags";

/**
 * Around a screen, where VoiceOver's gesture for "back" does what Android's button does. By itself an iPhone would close
 * the screen without asking, or do nothing.
 */
export const BackGesture = ({ children }: { children: ReactNode }) =>
  isIOS ? (
    <View collapsable={false} style={styles.screen} onAccessibilityEscape={pressBack}>
      {children}
    </View>
  ) : (
    children
  );

const styles = StyleSheet.create({ screen: { flex: 1 } });
