import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Heading } from "app/components/texts/Heading";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { SHADOW_BIG } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type TileProps = {
  titleTx: TxKey;
  icon?: Icons;
  /** At the end of the heading. */
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A card with a heading of its own. */
export const Tile = ({ titleTx, icon = Icons.MEDICAL_CHART, action, style, children }: TileProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.heading}>
      <Icon icon={icon} size={25} />
      <Heading preset="bold" tx={titleTx} style={styles.title} />
      {action}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { ...SHADOW_BIG, padding: spacing.s, borderRadius: rounding.xs, backgroundColor: palette.white },
  heading: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  title: { flex: 1 },
});
