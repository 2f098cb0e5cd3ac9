import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ModalWindow, type ModalWindowProps } from "app/components/modals/ModalWindow";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";

export type ModalCardProps = Omit<ModalWindowProps, "children"> & {
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const claimTouch = () => true;

/** A dialog: one card in the middle of the dimmed app. A tap beside it asks to close it, as the back button does. */
export const ModalCard = ({
  backdropColor = palette.blackOpacity,
  style,
  children,
  onRequestClose,
  ...modalWindow
}: ModalCardProps) => (
  <ModalWindow {...modalWindow} onRequestClose={onRequestClose}>
    <View style={[styles.backdrop, { backgroundColor: backdropColor }]}>
      <View
        testID="backdrop"
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={claimTouch}
        onResponderRelease={onRequestClose}
      />
      {/* The dialog itself takes the first focus, so that screen readers start with its name and Tab with its content. */}
      <View accessibilityViewIsModal tabIndex={-1} style={[styles.card, style]} onAccessibilityEscape={onRequestClose}>
        {children}
      </View>
    </View>
  </ModalWindow>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: "center", justifyContent: "center" },
  card: {
    width: "90%",
    maxWidth: 600,
    maxHeight: "90%",
    borderRadius: 13,
    backgroundColor: color.background,
    // Its "none" is missing from the types, and a width of 0 doesn't end the browser's own outline.
    outlineStyle: "none" as "solid",
  },
});
