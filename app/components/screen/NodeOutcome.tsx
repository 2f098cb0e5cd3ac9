import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Illustration } from "app/components/media/Illustration";
import { Screen } from "app/components/screen/Screen";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type NodeOutcomeProps = {
  titleTx: TxKey;
  descriptionTx: TxKey;
  /** Follows the description in its line. */
  children?: ReactNode;
  buttonTx: TxKey;
  onPress: () => void;
  /** Offered where nobody knows what has come of it. */
  onTryAgain?: () => unknown;
};

/** What has come of the patient's way to the national login node. */
export const NodeOutcome = ({ titleTx, descriptionTx, children, buttonTx, onPress, onTryAgain }: NodeOutcomeProps) => (
  <Screen preset="scroll" endMatters style={styles.page} childContainerStyle={styles.content} testID="NodeOutcome">
    <Illustration icon={Icons.WELCOME} height={200} />
    <Heading level={1} preset="big" tx={titleTx} />
    <Text preset="description" style={styles.centred}>
      <Text preset="description" tx={descriptionTx} />
      {children}
    </Text>
    {onTryAgain && <Button tx="alerts.tryAgain" onPress={onTryAgain} />}
    <Button preset={onTryAgain ? "border" : "primary"} tx={buttonTx} onPress={onPress} />
  </Screen>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: "center", padding: spacing.l },
  content: { width: "100%", maxWidth: 440, alignSelf: "center", gap: spacing.l },
  centred: { textAlign: "center" },
});
