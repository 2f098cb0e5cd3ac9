import { StyleSheet } from "react-native";
import { Button } from "app/components/Button";
import { Icon } from "app/components/Icon";
import { Text } from "app/components/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { AuthScreen } from "app/session/AuthScreen";

type NodeOutcomeProps = { titleTx: TxKey; descriptionTx: TxKey; buttonTx: TxKey; onPress: () => void };

/** How a check at the national login node has ended. */
export const NodeOutcome = ({ titleTx, descriptionTx, buttonTx, onPress }: NodeOutcomeProps) => (
  <AuthScreen isCentered style={styles.content} testID="NodeOutcome">
    <Icon icon={Icons.WELCOME} style={styles.picture} containerStyle={styles.pictureRow} />
    <Text preset="big" accessibilityRole="header" tx={titleTx} />
    <Text preset="description" tx={descriptionTx} style={styles.centred} />
    <Button tx={buttonTx} onPress={onPress} />
  </AuthScreen>
);

const styles = StyleSheet.create({
  content: { gap: spacing.l },
  pictureRow: { alignItems: "center" },
  picture: { height: 200, width: 300 },
  centred: { textAlign: "center" },
});
