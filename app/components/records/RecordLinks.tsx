import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type RecordLinksProps = {
  fileTx?: TxKey;
  /** Absent when there is no file. */
  onPressFile?: () => unknown;
  /** Absent when the record comes from no visit, or stands on the visit's own page. */
  onPressVisit?: () => unknown;
};

/** From a record to its file, and to the visit at which it was issued. */
export const RecordLinks = ({ fileTx, onPressFile, onPressVisit }: RecordLinksProps) =>
  (onPressFile || onPressVisit) && (
    <View style={styles.links}>
      {onPressFile && fileTx && <Text preset="linkSmallColored" tx={fileTx} onPress={onPressFile} />}
      {onPressVisit && <Text preset="linkSmallColored" tx="referrals.seeRelatedVisit" onPress={onPressVisit} />}
    </View>
  );

const styles = StyleSheet.create({
  links: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: spacing.s },
});
