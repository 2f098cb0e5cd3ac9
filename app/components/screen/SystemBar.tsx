import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { StatusBar } from "react-native";
import { isIOS } from "app/platform/flags";

/** The colour of the clock and the signs beside it. Android takes it from the app, an iPhone from each screen's own frame. */
export const SystemBar = ({ isLight }: { isLight: boolean }) => {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!isIOS || !isLight) return;
    navigation?.setOptions({ statusBarStyle: "light" });
    return () => navigation?.setOptions({ statusBarStyle: "auto" });
  }, [navigation, isLight]);
  return <StatusBar barStyle={isLight ? "light-content" : "dark-content"} />;
};
