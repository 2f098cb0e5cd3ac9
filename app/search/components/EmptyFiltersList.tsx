import { StyleSheet, View } from "react-native";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

/** In place of a kind of filters that has nothing to choose from. */
export const EmptyFiltersList = ({ title }: { title: TxKey }) => (
  <View style={styles.section}>
    <Heading preset="section" tx={title} />
    <Text preset="description" tx="error.noDataTryLater" />
  </View>
);

const styles = StyleSheet.create({ section: { paddingHorizontal: spacing.s } });
