import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type TextProfitProps = { tx?: TxKey; text?: string; textPreset?: TextPreset };

/** The icon stands beside the first line. */
const LINE_HEIGHT = 32;

/** One advantage among several. */
export const TextProfit = ({ tx, text, textPreset }: TextProfitProps) => {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.row}>
      <Icon icon={Icons.CHECK_CIRCLE} size={24} containerStyle={[styles.icon, { height: LINE_HEIGHT * fontScale }]} />
      <Text preset={textPreset} tx={tx} text={text} style={styles.text} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", marginVertical: spacing.xxxs },
  icon: { justifyContent: "center", marginRight: spacing.xs },
  text: { flex: 1 },
});
