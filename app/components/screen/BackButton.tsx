import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { onBackPress } from "app/platform/backButton";

/**
 * While its screen is in front, the phone's or browser's own back button does this. Only an answer of false lets it go
 * back, too.
 */
export const BackButton = ({ onPress }: { onPress: () => unknown }) => {
  const press = useEffectEvent(() => onPress() !== false);
  useFocusEffect(useCallback(() => onBackPress(() => press()), []));
  return null;
};
