/*
 * Tells the patient through an `Announcement` that a list came out empty; the text is fixed, so
 * there are no props.
 */
import { StyleSheet } from "react-native";
import { Announcement } from "app/components/texts/Announcement";
import { spacing } from "app/core/theme/spacing";

/** The list has no rows. */
export const ListItemFilterEmpty = () => (
  <Announcement preset="regularTighter" tx="search.emptyList" style={styles.line} />
);

const styles = StyleSheet.create({ line: { paddingVertical: spacing.xs } });
