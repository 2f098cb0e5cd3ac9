import { StyleSheet } from "react-native";
import { Announcement } from "app/components/texts/Announcement";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

/** Where there is nothing to list. */
export const EmptyNotice = ({ tx }: { tx: TxKey }) => (
  <Announcement preset="regularTighter" tx={tx} style={styles.notice} />
);

const styles = StyleSheet.create({ notice: { padding: spacing.s, textAlign: "center" } });
