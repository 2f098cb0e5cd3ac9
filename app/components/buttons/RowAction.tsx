import { StyleSheet } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type RowActionProps = {
  icon?: Icons;
  tx?: TxKey;
  /** What the row shows, so that screen readers can tell the actions of a list apart. */
  rowLabel?: string;
  onPress?: () => unknown;
};

/** An action at the end of a row that is pressable itself. */
export const RowAction = ({ icon, tx, rowLabel, onPress }: RowActionProps) =>
  icon || tx ? (
    <Touchable
      accessibilityLabel={`${translate(tx) || translate("common.see")}: ${rowLabel}`}
      style={styles.action}
      onPress={onPress}
    >
      <Icon icon={icon} size={20} />
      {tx && <Text preset="smaller" tx={tx} />}
    </Touchable>
  ) : null;

const styles = StyleSheet.create({
  action: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxxs, minHeight: 44 },
});
