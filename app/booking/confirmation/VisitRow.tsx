import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type VisitRowProps = {
  icon: Icons;
  labelTx: TxKey;
  value?: string;
  /** Follows the value on its line. */
  link?: { tx: TxKey; onPress: () => void };
  /** Stands below. */
  children?: ReactNode;
};

/** One thing to know of the visit. */
export const VisitRow = ({ icon, labelTx, value, link, children }: VisitRowProps) => (
  <View style={styles.row}>
    <Icon icon={icon} size={20} style={styles.icon} containerStyle={styles.iconArea} />
    <View style={styles.text}>
      <Text preset="regularTighter">
        {translate(labelTx)}
        <Text preset="regularBoldTighter" text={value} />
        {link && (
          <>
            {"   "}
            <Text preset="linkColored" tx={link.tx} style={styles.link} onPress={link.onPress} />
          </>
        )}
      </Text>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", columnGap: spacing.xs },
  iconArea: { marginTop: 2 },
  icon: { tintColor: color.primary },
  text: { flex: 1 },
  link: { lineHeight: 24 },
});
