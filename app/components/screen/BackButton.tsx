import { NavigationContext, useFocusEffect } from "@react-navigation/native";
import { useCallback, useContext, useEffect, useEffectEvent } from "react";
import { onBackPress } from "app/platform/backButton";
import { isIOS } from "app/platform/flags";

/**
 * While its screen is in front, the phone's or browser's own back button does this. Only an answer of false lets it go
 * back, too. An iPhone's swipe would go back without asking, so there is none.
 */
export const BackButton = ({ onPress }: { onPress: () => unknown }) => {
  const navigation = useContext(NavigationContext);
  const press = useEffectEvent(() => onPress() !== false);
  useFocusEffect(useCallback(() => onBackPress(() => press()), []));
  useEffect(() => {
    if (!isIOS) return;
    navigation?.setOptions({ gestureEnabled: false });
    return () => navigation?.setOptions({ gestureEnabled: undefined });
  }, [navigation]);
  return null;
};
