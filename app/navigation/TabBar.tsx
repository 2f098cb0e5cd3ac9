import { BottomTabBar, type BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { StyleSheet, View } from "react-native";
import { color } from "app/core/theme/color";
import { SHADOW_BIG } from "app/core/theme/shadows";

export const TabBar = (props: BottomTabBarProps) => (
  <View style={styles.shadow}>
    <BottomTabBar {...props} />
  </View>
);

const styles = StyleSheet.create({
  // It falls upwards, onto the content.
  shadow: { ...SHADOW_BIG, shadowOffset: { width: 0, height: -5 }, backgroundColor: color.white },
});
