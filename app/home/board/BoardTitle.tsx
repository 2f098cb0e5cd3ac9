import type { Ref } from "react";
import { StyleSheet, type ViewInstance } from "react-native";
import { PressedHeading } from "app/components/buttons/PressedHeading";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type BoardTitleProps = {
  /** Of what is pressed. */
  ref?: Ref<ViewInstance>;
  tx: TxKey;
  /** In brackets behind it. */
  detail?: string;
  /** Guests have no list to go to. */
  isGuest?: boolean;
  onPress: () => void;
};

/** The heading of a row of cards, which leads to the list of all of them. */
export const BoardTitle = ({ ref, tx, detail, isGuest, onPress }: BoardTitleProps) => (
  <PressedHeading ref={ref} level={2} containerStyle={styles.heading} style={styles.row} onPress={onPress}>
    <Text preset="big" style={styles.title}>
      {translate(tx)}
      {detail ? <Text preset="small" text={` (${detail.replace(" ", "\u00a0")})`} style={styles.detail} /> : null}
    </Text>
    {!isGuest && <Icon icon={Icons.RIGHT_ARROW} size={14} style={styles.arrow} />}
  </PressedHeading>
);

const styles = StyleSheet.create({
  heading: { paddingHorizontal: spacing.s },
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs, minHeight: 44 },
  title: { flex: 1, textAlign: "left" },
  detail: { color: color.border },
  arrow: { tintColor: color.primary },
});
