import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Screen } from "app/components/screen/Screen";
import { Heading } from "app/components/texts/Heading";
import { spacing } from "app/core/theme/spacing";
import { Dashboard } from "app/home/board/Dashboard";
import { HeaderDashboard } from "app/home/HeaderDashboard";
import { HOME_FOOTER_HEIGHT, HomeFooter } from "app/home/HomeFooter";
import { useHomeLoads } from "app/home/useHomeLoads";
import { useParkedRoute } from "app/home/useParkedRoute";
import { isWeb } from "app/platform/flags";

/** The first screen after the sign-in, which also loads what the signed-in patient's other screens rely on. */
export const HomeScreen = observer(function HomeScreen() {
  const { isRefreshing, hasFailed, refresh } = useHomeLoads();
  useParkedRoute();
  return (
    <>
      <Heading isHidden level={1} tx="menu.home" />
      {isWeb && <HomeFooter />}
      <Screen
        preset="scroll"
        isWide
        unsafe={!isRefreshing}
        // The tab bar below it has the room.
        safeAreaEdges={[]}
        refreshing={isRefreshing}
        floatingHeight={isWeb ? HOME_FOOTER_HEIGHT : undefined}
        onRefresh={refresh}
      >
        <HeaderDashboard />
        {hasFailed && <FailedLoad tx="dashboard.refreshFailed" style={styles.notice} onRetry={refresh} />}
        <Dashboard />
      </Screen>
    </>
  );
});

const styles = StyleSheet.create({ notice: { paddingHorizontal: spacing.s } });
