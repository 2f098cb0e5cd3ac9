import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { Modal, StyleSheet, View, type ViewProps } from "react-native";
import { useBackFromWindow } from "app/components/modals/useBackFromWindow";
import { useWindowTurn, WindowQueue } from "app/components/modals/useWindowTurn";
import { motionDuration } from "app/components/screen/reducedMotion";
import { useIsScreenSeen } from "app/components/screen/useIsScreenSeen";
import { useLateEnd } from "app/components/screen/useLateEnd";
import { isIOS } from "app/platform/flags";
import { letFocusGo, settleFocus } from "app/platform/focusReturn";

export type ModalWindowProps = Pick<ViewProps, "onKeyDown"> & {
  visible: boolean;
  /** What screen readers call it when it opens: its title or its question. */
  label: string | undefined;
  /** The id of what they read next by themselves, such as what an alert says under its title. */
  describedBy?: string;
  /** The system back button and the Escape key; without it they do nothing. */
  onRequestClose?: () => void;
  /** The content moves in and out by itself. */
  withoutFade?: boolean;
  children: ReactNode;
};

const ignore = () => {};

/** Longer than the window takes to fade, which an iPhone tells once it has. */
const FADE_END = isIOS ? 600 : 400;
const DOUBLE_TAP = 250;
const EMPTYING = 100;

/** A transparent window over the whole app, which keeps touches, focus and screen readers to itself. */
export const ModalWindow = ({
  visible: isWanted,
  label,
  describedBy,
  onKeyDown,
  onRequestClose,
  withoutFade,
  children,
}: ModalWindowProps) => {
  // A message may lead elsewhere while a screen asks something. Its question waits there for the patient to come back.
  const isScreenSeen = useIsScreenSeen();
  const isDue = isWanted && isScreenSeen;
  // What an iPhone has opened out of it, such as the wheel for hours, has to go first. So it is emptied before it closes
  // with its screen, and while others stand above it.
  const isEmptying = useLateEnd(isDue, EMPTYING) && isIOS && !isScreenSeen;
  const { isOpen: visible, onShow, onDismiss, innerQueue } = useWindowTurn(isDue || isEmptying);
  const [wasEmpty, setWasEmpty] = useState(false);
  const isEmpty = !isDue && (visible || wasEmpty);
  if (isEmpty !== wasEmpty) setWasEmpty(isEmpty);
  useBackFromWindow(visible, onRequestClose);
  const isFading = !withoutFade && motionDuration(1) > 0;
  // An iPhone shows no other window as long as this one is there.
  const staysAsShield = !isFading && !isIOS;
  // Drawn only while it is needed: of two open windows, the one that came last then lies on top.
  const isDrawn = useLateEnd(visible, isFading ? FADE_END : DOUBLE_TAP);
  const [isLeft, setIsLeft] = useState(false);
  if (!isDrawn) {
    if (isLeft) setIsLeft(false);
    return null;
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={isFading ? "fade" : "none"}
      visible={visible || staysAsShield}
      // It takes the first focus itself, so that browsers' screen readers say its name and not all that it holds. Later
      // Tab goes round past it.
      tabIndex={isLeft ? undefined : -1}
      onBlur={() => setIsLeft(true)}
      aria-label={label}
      {...{ "aria-describedby": describedBy }}
      onKeyDown={onKeyDown}
      onShow={onShow}
      onDismiss={onDismiss}
      onRequestClose={onRequestClose ?? ignore}
    >
      {!isEmpty && (visible || isFading) && (
        // For iPhones, which know neither of the modal's own, and may take the gesture for what lies below.
        <View accessibilityViewIsModal style={styles.content} onAccessibilityEscape={onRequestClose ?? ignore}>
          <WindowQueue value={innerQueue}>{children}</WindowQueue>
        </View>
      )}
      {visible ? <OpeningShield /> : <ClosingShield />}
    </Modal>
  );
};

/** The second half of a double tap would close the window again, or choose what nobody has read yet. */
const OpeningShield = () => {
  const [isOn, setIsOn] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsOn(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isOn && <View style={styles.shield} />;
};

/** Who closes the window with a double tap doesn't mean what lies under it. */
const ClosingShield = () => {
  const shield = useRef(null);
  useLayoutEffect(() => letFocusGo(shield.current), []);
  // Not with the layout: the window gives the focus back in an effect of its own, which a busy page runs late.
  useEffect(() => settleFocus, []);
  return <View ref={shield} style={styles.shield} />;
};

const styles = StyleSheet.create({
  content: { flex: 1 },
  shield: { ...StyleSheet.absoluteFill, pointerEvents: "auto" },
});
