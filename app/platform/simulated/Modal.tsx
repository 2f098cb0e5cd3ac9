import { type ComponentProps, createContext, useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import type { Modal as RealModal } from "react-native";
import { isIOS } from "app/platform/flags";
import { beginOpening, closeWindow, openWindow } from "app/platform/simulated/iPhoneWindows";

type ModalProps = ComponentProps<typeof RealModal>;

const { default: PlainModal } = jest.requireActual("@react-native/jest-preset/jest/mocks/Modal");

const Around = createContext<object | undefined>(undefined);

const IPhoneModal = ({ visible = true, animationType = "none", onShow, onDismiss, ...props }: ModalProps) => {
  const around = useContext(Around);
  const [window] = useState({});
  const [isOpen, setIsOpen] = useState(false);
  const show = useEffectEvent(() => onShow?.({} as never));
  // Whoever has taken the window away meanwhile isn't told.
  const dismissed = useRef(onDismiss);
  useEffect(() => {
    dismissed.current = onDismiss;
    return () => {
      dismissed.current = undefined;
    };
  }, [onDismiss]);
  useEffect(() => {
    if (!visible || !openWindow(window, around)) return;
    setIsOpen(true);
    if (animationType === "none") show();
    else beginOpening(window, () => show());
    return () => {
      closeWindow(window, animationType !== "none", () => dismissed.current?.());
      setIsOpen(false);
    };
  }, [visible, window, around, animationType]);
  return (
    <Around value={window}>
      <PlainModal {...props} visible={isOpen} />
    </Around>
  );
};

/** React Native's, which on an iPhone is as strict as a real one. */
export default (props: ModalProps) => (isIOS ? <IPhoneModal {...props} /> : <PlainModal {...props} />);
