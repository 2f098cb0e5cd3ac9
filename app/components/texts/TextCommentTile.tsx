import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { SHADOW_BIG } from "app/core/theme/shadows";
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
export const TextCommentTile = ({
  titleTx,
  icon = Icons.MEDICAL_CHART,
  comment,
  personnelName,
  emptyTx,
  style,
}: TextCommentTileProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.heading}>
      <Icon icon={icon} size={25} containerStyle={styles.icon} />
      <Text preset="bold" tx={titleTx} accessibilityRole="header" aria-level={2} style={styles.title} />
    </View>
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
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...SHADOW_BIG,
    padding: spacing.s,
    borderRadius: rounding.xs,
    marginBottom: spacing.ml,
    backgroundColor: palette.white,
  },
  heading: { flexDirection: "row", alignItems: "center" },
  icon: { marginRight: spacing.xxs },
  title: { flexShrink: 1 },
  separator: { marginTop: spacing.xs },
  body: { paddingVertical: spacing.xs },
  personnel: { color: color.primary },
  empty: { color: color.border, fontFamily: typography.italic },
});
