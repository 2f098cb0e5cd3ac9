import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { pressBack } from "app/platform/backButton";
import { isIOS } from "app/platform/flags";

type BackGestureProps = {
  /** For a window over the screen, which has a way back of its own. */
  onBack?: () => void;
  children: ReactNode;
};

/**
 * Around a screen, where VoiceOver's gesture for "back" does what Android's button does. By itself an iPhone would close
 * the screen without asking, or do nothing.
 */
export const BackGesture = ({ onBack = pressBack, children }: BackGestureProps) =>
  isIOS ? (
    <View collapsable={false} style={styles.screen} onAccessibilityEscape={onBack}>
      {children}
    </View>
  ) : (
    children
  );

const styles = StyleSheet.create({ screen: { flex: 1 } });
