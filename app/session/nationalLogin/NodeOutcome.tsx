/*
 * Draws a whole screen with a picture, a title, a description and one button. It knows nothing of
 * the outcome it tells: the caller chooses the words and what a press does, so the same screen
 * serves different endings.
 */
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { AuthScreen } from "app/session/AuthScreen";
import { Illustration } from "app/session/Illustration";

/**
 * The three texts are translation keys, handed on as they are, not finished sentences.
 */
type NodeOutcomeProps = { titleTx: TxKey; descriptionTx: TxKey; buttonTx: TxKey; onPress: () => void };

/** How a check at the national login node has ended. */
export const NodeOutcome = ({ titleTx, descriptionTx, buttonTx, onPress }: NodeOutcomeProps) => (
  <AuthScreen isCentered style={styles.content} testID="NodeOutcome">
    <Illustration icon={Icons.WELCOME} height={200} />
    <Text preset="big" accessibilityRole="header" tx={titleTx} />
    <Text preset="description" tx={descriptionTx} style={styles.centred} />
    <Button tx={buttonTx} onPress={onPress} />
  </AuthScreen>
);

const styles = StyleSheet.create({
  content: { gap: spacing.l },
  centred: { textAlign: "center" },
});
