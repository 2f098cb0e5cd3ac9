import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { useAnnouncement } from "app/components/texts/useAnnouncement";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type GivenCodeProps = { labelTx: TxKey; code: string; children: ReactNode };

/** Says what a code is for, above the code itself, which takes the place of the button that was pressed for it. */
export const GivenCode = ({ labelTx, code, children }: GivenCodeProps) => (
  <View collapsable={false} {...useAnnouncement(`${translate(labelTx)} ${code}`, {})} style={styles.code}>
    <Text preset="regularTighter" tx={labelTx} style={styles.label} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  code: { maxWidth: "100%", alignItems: "center", gap: spacing.xxs },
  label: { textAlign: "center" },
});
