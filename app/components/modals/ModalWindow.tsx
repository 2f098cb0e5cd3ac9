import "app/platform/focusReturn";
import type { ReactNode } from "react";
import { Modal } from "react-native";
import { motionDuration } from "app/components/reducedMotion";
import { useLateEnd } from "app/components/useLateEnd";

export type ModalWindowProps = {
  visible: boolean;
  /** The dialog's name for screen readers. */
  label?: string;
  /** The system back button and the Escape key; without it they do nothing. */
  onRequestClose?: () => void;
  /** The content moves in and out by itself. */
  withoutFade?: boolean;
  children: ReactNode;
};

const ignore = () => {};

/** Longer than the window takes to fade. */
const FADE_END = 400;

/** A transparent window over the whole app, which keeps touches, focus and screen readers to itself. */
export const ModalWindow = ({ visible, label, onRequestClose = ignore, withoutFade, children }: ModalWindowProps) => {
  // Drawn only while it is needed: of two open windows, the one that came last then lies on top.
  const isDrawn = useLateEnd(visible, FADE_END);
  if (!isDrawn) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={!withoutFade && motionDuration(1) ? "fade" : "none"}
      visible={visible}
      aria-label={label}
      onRequestClose={onRequestClose}
    >
      {children}
    </Modal>
  );
};
