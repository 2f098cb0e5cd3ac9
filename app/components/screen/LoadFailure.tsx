import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Screen } from "app/components/screen/Screen";
import { Text } from "app/components/texts/Text";
import { goBack, navigationRef } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";

/** Takes the place of a screen whose code hasn't arrived. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Screen
    preset="scroll"
    unsafe
    headerOptions={
      navigationRef.isReady() && navigationRef.canGoBack() ? { fixed: true, onLeftPress: goBack } : undefined
    }
    childContainerStyle={styles.content}
  >
    <Text role="alert" tx="overlays.loadingFailed" style={styles.text} />
    <Button tx="alerts.tryAgain" onPress={onRetry} />
  </Screen>
);

const styles = StyleSheet.create({
  content: { padding: spacing.xl, gap: spacing.l },
  text: { textAlign: "center" },
});
