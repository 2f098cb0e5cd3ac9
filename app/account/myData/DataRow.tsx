import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type DataRowProps = {
  labelTx: TxKey;
  text?: string;
  /** Explains why it can't be changed here. */
  onPressInfo?: () => void;
  /** Leads to where it can. */
  link?: { tx: TxKey; onPress: () => void };
};

/** One of the patient's data under its name. */
export const DataRow = ({ labelTx, text, onPressInfo, link }: DataRowProps) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <Text preset="smallerBold" tx={labelTx} style={styles.name} />
      {onPressInfo && (
        <Icon
          icon={Icons.QUESTION_THIN}
          size={20}
          accessibilityLabel={`${translate("myData.howToChange")}: ${translate(labelTx)}`}
          onPress={onPressInfo}
        />
      )}
    </View>
    {text ? <Text preset="regularTighter" text={text} style={styles.text} /> : null}
    {link && (
      <Text
        preset="linkColored"
        tx={link.tx}
        accessibilityLabel={`${translate(link.tx)}: ${translate(labelTx)}`}
        onPress={link.onPress}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: "flex-start" },
  name: { lineHeight: 20 },
  // Breaks a long e-mail address.
  text: { maxWidth: "100%" },
  label: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
});
