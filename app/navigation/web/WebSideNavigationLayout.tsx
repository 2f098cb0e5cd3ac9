import { observer } from "mobx-react-lite";
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { color } from "app/core/theme/color";
import { useStores } from "app/core/useStores";
import { HomeMenu } from "app/home/HomeMenu";
import { insidePlaces } from "app/navigation/insideScreens";

/** Deeper screens, such as a booking under way, have the window to themselves. */
const ROUTES_WITH_MENU = insidePlaces.filter(({ row }) => row.hasSideMenu).map(({ path }) => path.at(-1));

/** Puts the main menu beside the screens of a large window. */
export const WebSideNavigationLayout = observer(function WebSideNavigationLayout({ children }: PropsWithChildren) {
  const { appStore, layoutStore } = useStores().stores;
  const isMenuShown = layoutStore.isWebAndIsLargerScreen && ROUTES_WITH_MENU.includes(appStore.currentRouteName);
  return (
    <View style={styles.row}>
      <View role="navigation" style={[styles.menu, !isMenuShown && styles.hidden]}>
        <HomeMenu />
      </View>
      <View role="main" style={styles.content}>
        {children}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row" },
  menu: { width: 250, borderRightWidth: 1, borderRightColor: color.palette.lighterGrey4 },
  hidden: { display: "none" },
  content: { flex: 1 },
});
