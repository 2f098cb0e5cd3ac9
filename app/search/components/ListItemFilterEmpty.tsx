import { StyleSheet } from "react-native";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";

/** The list has no rows. */
export const ListItemFilterEmpty = () => (
  <Text role="status" preset="regularTighter" tx="search.emptyList" style={styles.line} />
);

const styles = StyleSheet.create({ line: { paddingVertical: spacing.xs } });
