import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** Whether TalkBack or VoiceOver reads the screen out. */
export const useScreenReader = (): boolean => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => {});
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
};
