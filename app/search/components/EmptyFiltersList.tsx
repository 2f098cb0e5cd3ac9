import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

/** In place of a kind of filters that has nothing to choose from. */
export const EmptyFiltersList = ({ title }: { title: TxKey }) => (
  <View style={styles.section}>
    <Text preset="section" tx={title} accessibilityRole="header" aria-level={2} />
    <Text preset="description" tx="error.noDataTryLater" />
  </View>
);

const styles = StyleSheet.create({ section: { paddingHorizontal: spacing.s } });
