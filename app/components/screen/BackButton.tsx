import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { onBackPress } from "app/platform/backButton";

/** While its screen is in front, the phone's own back button does this in place of simply going back. */
export const BackButton = ({ onPress }: { onPress: () => unknown }) => {
  const press = useCallback(() => {
    onPress();
    return true;
  }, [onPress]);
  useFocusEffect(useCallback(() => onBackPress(press), [press]));
  return null;
};
