import type { ReactNode } from "react";
import { Modal } from "react-native";
import { useBackFromWindow } from "app/components/modals/useBackFromWindow";
import { useWindowTurn } from "app/components/modals/useWindowTurn";
import { BackGesture } from "app/components/screen/BackGesture";
import { useIsScreenSeen } from "app/components/screen/useIsScreenSeen";

type FullScreenWindowProps = { visible: boolean; label?: string; onClose: () => void; children: ReactNode };

/** For what is looked at by itself, such as a picture. Every way back closes it. */
export const FullScreenWindow = ({ visible, label, onClose, children }: FullScreenWindowProps) => {
  const isScreenSeen = useIsScreenSeen();
  const { isOpen, onShow, onDismiss } = useWindowTurn(visible && isScreenSeen);
  useBackFromWindow(isOpen, onClose);
  return (
    <Modal
      statusBarTranslucent
      visible={isOpen}
      aria-label={label}
      onShow={onShow}
      onDismiss={onDismiss}
      onRequestClose={onClose}
    >
      {visible && <BackGesture onBack={onClose}>{children}</BackGesture>}
    </Modal>
  );
};
