import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Button } from "app/components/buttons/Button";
import { column } from "app/components/screen/pageContent";
import { Announcement } from "app/components/texts/Announcement";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type FailedLoadProps = { tx?: TxKey; onRetry: () => unknown; style?: StyleProp<ViewStyle> };

/** In place of what couldn't be loaded. */
export const FailedLoad = ({ tx = "search.listFailed", onRetry, style }: FailedLoadProps) => (
  <View style={[styles.notice, style]}>
    <Announcement isAlert preset="regularTighter" tx={tx} style={styles.text} />
    <Button preset="border" tx="alerts.tryAgain" onPress={() => onRetry()} />
  </View>
);

const styles = StyleSheet.create({
  notice: { ...column, gap: spacing.s, paddingVertical: spacing.s },
  text: { textAlign: "center" },
});
