import { type ComponentProps, createContext, useContext, useEffect, useState } from "react";
import type { Modal as RealModal } from "react-native";
import { isIOS } from "app/platform/flags";
import { closeWindow, openWindow } from "app/platform/simulated/iPhoneWindows";

type ModalProps = ComponentProps<typeof RealModal>;

const { default: PlainModal } = jest.requireActual("@react-native/jest-preset/jest/mocks/Modal");

const Around = createContext<object | undefined>(undefined);

const IPhoneModal = ({ visible = true, animationType = "none", onShow, ...props }: ModalProps) => {
  const around = useContext(Around);
  const [window] = useState({});
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!visible || !openWindow(window, around)) return;
    setIsOpen(true);
    return () => {
      closeWindow(window, animationType !== "none");
      setIsOpen(false);
    };
  }, [visible, window, around, animationType]);
  useEffect(() => {
    if (isOpen) onShow?.({} as never);
  }, [isOpen, onShow]);
  return (
    <Around value={window}>
      <PlainModal {...props} visible={isOpen} />
    </Around>
  );
};

/** React Native's, which on an iPhone is as strict as a real one. */
export default (props: ModalProps) => (isIOS ? <IPhoneModal {...props} /> : <PlainModal {...props} />);
