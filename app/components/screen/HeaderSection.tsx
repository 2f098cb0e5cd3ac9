import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonIcon } from "app/components/buttons/ButtonIcon";
import { Icon } from "app/components/media/Icon";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { labelWith } from "app/core/helpers/labelWith";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, type TxOptions, translate } from "app/core/translate";

type HeaderSectionProps = {
  icon: Icons;
  titleTx: TxKey;
  txOptions?: TxOptions;
  /** 1 where it tells a screen from the one before, whose title it shares. */
  level?: number;
  /** Offers to delete what the section holds. */
  onPressButton?: () => unknown;
  /** At the end of the heading. */
  children?: ReactNode;
};

/** The heading of a section inside a form or a details screen. */
export const HeaderSection = ({ icon, titleTx, txOptions, level, onPressButton, children }: HeaderSectionProps) => (
  <View>
    <View style={styles.row}>
      <Icon icon={icon} size={20} style={styles.icon} />
      <Heading level={level} preset="section" tx={titleTx} txOptions={txOptions} style={styles.title} />
      {onPressButton && (
        <ButtonIcon
          preset="transparent"
          rightIcon={Icons.TRASH_CAN_RED}
          tx="common.delete"
          accessibilityLabel={labelWith("common.delete", translate(titleTx, txOptions))}
          style={styles.button}
          onPress={onPressButton}
        />
      )}
      {children}
    </View>
    <Separator />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: spacing.xxs,
    paddingVertical: spacing.xxs,
  },
  icon: { tintColor: color.primary },
  // With large letters the button goes under a title that needs the room.
  title: { flexGrow: 1, flexShrink: 1, flexBasis: "50%" },
  button: { marginTop: 0 },
});
