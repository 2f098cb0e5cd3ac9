import { StyleSheet, View } from "react-native";
import { Switch } from "app/components/choices/Switch";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type SwitchRowProps = {
  titleTx: TxKey;
  /** What it means to have it on. */
  descriptionTx?: TxKey;
  value: boolean;
  onToggle: (value: boolean) => unknown;
};

/** A setting that is on or off. */
export const SwitchRow = ({ titleTx, descriptionTx, value, onToggle }: SwitchRowProps) => (
  <View>
    <View style={styles.row}>
      <Text preset="regularBoldTighter" tx={titleTx} style={styles.title} />
      <Switch accessibilityLabel={translate(titleTx)} value={value} onToggle={onToggle} />
    </View>
    {descriptionTx && <Text preset="regularTighter" tx={descriptionTx} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.s, minHeight: 44 },
  title: { flex: 1 },
});
