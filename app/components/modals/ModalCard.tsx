import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { noOutline } from "app/components/fields/noOutline";
import { Backdrop } from "app/components/modals/Backdrop";
import { ModalWindow, type ModalWindowProps } from "app/components/modals/ModalWindow";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { pressWithEnter } from "app/platform/pressWithKeys";

type ModalCardProps = Omit<ModalWindowProps, "children"> & {
  backdropColor?: string;
  /** The Enter key, as long as nothing in the dialog has the focus. */
  onEnter?: () => unknown;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A dialog: one card in the middle of the dimmed app. A tap beside it asks to close it, as the back button does. */
export const ModalCard = ({
  backdropColor = palette.blackOpacity,
  style,
  children,
  onEnter,
  onRequestClose,
  ...modalWindow
}: ModalCardProps) => (
  <ModalWindow {...modalWindow} onRequestClose={onRequestClose}>
    <View style={styles.window}>
      <Backdrop color={backdropColor} onPress={onRequestClose} />
      {/* The dialog itself takes the first focus, so that screen readers start with its name and Tab with its content. */}
      <View
        accessibilityViewIsModal
        tabIndex={-1}
        style={[styles.card, style]}
        onAccessibilityEscape={onRequestClose}
        {...pressWithEnter(onEnter)}
      >
        {children}
      </View>
    </View>
  </ModalWindow>
);

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center" },
  card: {
    width: "90%",
    maxWidth: 600,
    maxHeight: "90%",
    borderRadius: 13,
    backgroundColor: color.background,
    ...noOutline,
  },
});
