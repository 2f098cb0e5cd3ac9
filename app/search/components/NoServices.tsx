import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** The services couldn't be loaded. */
export const NoServices = () => {
  const { getServices } = useStores().stores.filterStore;
  const { width } = useWindowDimensions();
  return (
    <View role="alert" style={[styles.content, { width: width - 2 * spacing.s }]}>
      <Text preset="description" tx="search.serviceUnavailable" />
      <Button preset="border" tx="alerts.tryAgain" onPress={getServices} />
    </View>
  );
};

const styles = StyleSheet.create({ content: { gap: spacing.s } });
