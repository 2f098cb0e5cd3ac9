import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "app/components/texts/Text";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type TextCommentProps = { text?: string; labelTx: TxKey; style?: StyleProp<ViewStyle>; testID?: string };

/** A text in a thin frame, whose label interrupts the frame's top line. */
export const TextComment = ({ text, labelTx, style, testID }: TextCommentProps) => (
  <View testID={testID} style={[styles.outer, style]}>
    <View style={styles.frame}>
      <Text text={text} />
    </View>
    <Text preset="small" tx={labelTx} style={styles.label} />
  </View>
);

const styles = StyleSheet.create({
  outer: { padding: spacing.xxs },
  frame: { borderRadius: rounding.xxs, borderWidth: 1, borderColor: palette.lightGrey, padding: spacing.s },
  label: {
    position: "absolute",
    top: 1,
    left: 20,
    lineHeight: 15,
    paddingHorizontal: spacing.xxs,
    backgroundColor: palette.white,
  },
});
