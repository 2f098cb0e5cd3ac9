import { observer } from "mobx-react-lite";
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AdditionalInfoSidebar } from "app/navigation/web/AdditionalInfoSidebar";

/** The frame of the page. Visitors with a large window read beside the sign-in what the portal is for. */
export const WebWrapper = observer(function WebWrapper({ children }: PropsWithChildren) {
  const { authStore, layoutStore } = useStores().stores;
  const isVisitor = !authStore.isInside;
  const isSidebarShown = isVisitor && !layoutStore.mediaQueries.disableAdditionalInfoSidebarForGuest;
  return (
    <View style={styles.page}>
      {isSidebarShown && <AdditionalInfoSidebar />}
      <View role={isVisitor ? "main" : undefined} style={[styles.content, isSidebarShown && styles.roomy]}>
        {children}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: "row", backgroundColor: color.background },
  roomy: { paddingBottom: spacing.s, marginHorizontal: spacing.s },
  content: { flex: 1 },
});
