import { type NavigationProp, type ParamListBase, useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import type { ScreenOptions } from "app/core/navigation/ScreenTable";

export type SwipeBackProps = {
  navigation: Pick<NavigationProp<ParamListBase>, "getParent" | "getState">;
  route: { key: string };
  options: Pick<ScreenOptions, "gestureEnabled">;
};

/**
 * An iPhone lets a swipe close a whole inner stack, whatever the screen in front says, as each stack asks only its own
 * screens. So the screen in front tells the one around its stack, which in turn tells the next: a swipe may close the
 * stack only where it may close its first screen.
 */
export const SwipeBack = ({ navigation, route: { key }, options: { gestureEnabled } }: SwipeBackProps) => {
  useFocusEffect(
    useCallback(() => {
      const isFirst = navigation.getState().routes[0].key === key;
      navigation.getParent()?.setOptions({ gestureEnabled: isFirst ? gestureEnabled : false });
    }, [navigation, key, gestureEnabled]),
  );
  return null;
};
