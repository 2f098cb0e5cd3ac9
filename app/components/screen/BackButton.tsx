import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { onBackPress } from "app/platform/backButton";

/** While its screen is in front, the phone's own back button does this. Only an answer of false lets it go back, too. */
export const BackButton = ({ onPress }: { onPress: () => unknown }) => {
  const press = useCallback(() => {
    return onPress() !== false;
  }, [onPress]);
  useFocusEffect(useCallback(() => onBackPress(press), [press]));
  return null;
};
