import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Heading } from "app/components/texts/Heading";
import type { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type DataHeadingProps = { icon: Icons; tx: TxKey; children?: ReactNode };

/** Names a group of the patient's data. */
export const DataHeading = ({ icon, tx, children }: DataHeadingProps) => (
  <View style={styles.row}>
    <Icon icon={icon} size={20} style={styles.icon} />
    <Heading preset="regularBoldTighter" tx={tx} style={styles.text} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xs },
  icon: { tintColor: color.primary },
  text: { flexShrink: 1 },
});
