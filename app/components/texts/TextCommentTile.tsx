import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Separator } from "app/components/screen/Separator";
import { Tile } from "app/components/screen/Tile";
import { Text } from "app/components/texts/Text";
import type { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { slanted } from "app/core/theme/slanted";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { type TxKey, translate } from "app/core/translate";

type TextCommentTileProps = {
  titleTx: TxKey;
  icon?: Icons;
  comment?: string | null;
  personnelName?: string;
  /** Stands where there is no comment. */
  emptyTx: TxKey;
  style?: StyleProp<ViewStyle>;
};

/** A card with what the doctor has written. */
export const TextCommentTile = ({ titleTx, icon, comment, personnelName, emptyTx, style }: TextCommentTileProps) => (
  <Tile titleTx={titleTx} icon={icon} style={[styles.card, style]}>
    <Separator style={styles.separator} />
    <View style={styles.body}>
      {comment ? (
        <>
          {Boolean(personnelName) && (
            <Text
              testID="personnelNameTest"
              text={`${translate("testResults.doctor")}: ${personnelName}`}
              style={styles.personnel}
            />
          )}
          <Text testID="commentTest" text={comment} />
        </>
      ) : (
        <Text tx={emptyTx} style={styles.empty} />
      )}
    </View>
  </Tile>
);

const styles = StyleSheet.create({
  card: { marginBottom: spacing.ml },
  separator: { marginTop: spacing.xs },
  body: { paddingVertical: spacing.xs },
  personnel: { color: color.primary },
  empty: { color: color.border, ...slanted(typography.italic) },
});
