import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Icon } from "app/components/media/Icon";
import { WideRow } from "app/components/screen/WideRow";
import { MEDIUM_SCREEN_MIN_WIDTH } from "app/core/constants";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** The picture of a patient with a code, above what it holds or, in a wide window, beside it. */
export const CodePicture = observer(function CodePicture({ children }: { children: ReactNode }) {
  const { windowWidth } = useStores().stores.layoutStore;
  return (
    <WideRow style={[styles.row, windowWidth < MEDIUM_SCREEN_MIN_WIDTH && styles.column]}>
      <Icon icon={Icons.MEDICAL_ASSISTANCE_AFTER} style={styles.picture} />
      {children}
    </WideRow>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: spacing.s },
  column: { flexDirection: "column" },
  picture: { width: 275, height: 180 },
});
