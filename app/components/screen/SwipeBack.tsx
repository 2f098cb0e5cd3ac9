import { type NavigationProp, type ParamListBase, useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import type { ScreenOptions } from "app/core/navigation/ScreenTable";

export type SwipeBackProps = {
  navigation: Pick<NavigationProp<ParamListBase>, "getParent">;
  options: Pick<ScreenOptions, "gestureEnabled">;
};

/**
 * An iPhone lets a swipe close a whole inner stack, whatever the screen in front says, as each stack asks only its own
 * screens. So the screen in front tells the one around its stack, which in turn tells the next.
 */
export const SwipeBack = ({ navigation, options: { gestureEnabled } }: SwipeBackProps) => {
  useFocusEffect(
    useCallback(() => navigation.getParent()?.setOptions({ gestureEnabled }), [navigation, gestureEnabled]),
  );
  return null;
};
