import { StyleSheet } from "react-native";
import { Touchable, type TouchableProps } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type LinkWithIconProps = Pick<TouchableProps, "accessibilityLabel" | "testID" | "onPress"> & {
  tx: TxKey;
  icon?: Icons;
};

/** Below a list or a record, at its end: the way to add one more, or to change this one. */
export const LinkWithIcon = ({ tx, icon = Icons.ADD, ...rest }: LinkWithIconProps) => (
  <Touchable {...rest} style={styles.link}>
    <Icon icon={icon} size={20} style={styles.icon} />
    <Text preset="linkColored" tx={tx} style={styles.text} />
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-end", columnGap: spacing.xxs, minHeight: 44 },
  icon: { tintColor: color.primary },
  text: { flexShrink: 1 },
});
