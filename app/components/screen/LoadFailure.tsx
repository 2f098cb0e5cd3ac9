import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Screen } from "app/components/screen/Screen";
import { Announcement } from "app/components/texts/Announcement";
import { goBack, navigationRef } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type LoadFailureProps = { tx?: TxKey; onRetry: () => void };

/** Takes the place of a screen whose code hasn't arrived, or that can't be drawn. */
export const LoadFailure = ({ tx = "overlays.loadingFailed", onRetry }: LoadFailureProps) => (
  <Screen
    preset="scroll"
    unsafe
    headerOptions={
      navigationRef.isReady() && navigationRef.canGoBack() ? { fixed: true, onLeftPress: goBack } : undefined
    }
    childContainerStyle={styles.content}
  >
    <Announcement isAlert tx={tx} style={styles.text} />
    <Button tx="alerts.tryAgain" onPress={onRetry} />
  </Screen>
);

const styles = StyleSheet.create({
  content: { padding: spacing.xl, gap: spacing.l },
  text: { textAlign: "center" },
});
