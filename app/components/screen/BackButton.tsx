import { useFocusEffect, useNavigation, usePreventRemove } from "@react-navigation/native";
import { useCallback } from "react";
import { isBrowserMoving, onBackPress } from "app/platform/backButton";
import { isWeb } from "app/platform/flags";

/**
 * While its screen is in front, the phone's or browser's own back button does this. Only an answer of false lets it go
 * back, too.
 */
export const BackButton = ({ onPress }: { onPress: () => unknown }) => {
  const navigation = useNavigation();
  const press = useCallback(() => {
    return onPress() !== false;
  }, [onPress]);
  useFocusEffect(useCallback(() => onBackPress(press), [press]));
  // Browsers don't ask: they have gone back when the app learns of it. Whatever else leaves the screen may do so.
  usePreventRemove(isWeb, ({ data }) => {
    const isPress = isBrowserMoving() && navigation.isFocused();
    if (!isPress || !press()) navigation.dispatch(data.action);
  });
  return null;
};
