import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Backdrop } from "app/components/modals/Backdrop";
import { ModalWindow, type ModalWindowProps } from "app/components/modals/ModalWindow";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { pressWithEnter } from "app/platform/pressWithKeys";

type ModalCardProps = Omit<ModalWindowProps, "children" | "onKeyDown"> & {
  backdropColor?: string;
  /** The Enter key, as long as nothing that can be used in the dialog has the focus. */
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
  <ModalWindow {...modalWindow} {...pressWithEnter(onEnter)} onRequestClose={onRequestClose}>
    <View style={styles.window}>
      <Backdrop color={backdropColor} onPress={onRequestClose} />
      <View style={[styles.card, style]}>{children}</View>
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
  },
});
