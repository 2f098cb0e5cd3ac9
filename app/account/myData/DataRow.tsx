import { type DimensionValue, StyleSheet, useWindowDimensions, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { labelWith } from "app/core/helpers/labelWith";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { isWeb } from "app/platform/flags";

type DataRowProps = {
  labelTx: TxKey;
  /** What isn't known is said to be so, unless there is a way to add it. */
  text?: string;
  /** Needs a line of its own. */
  isLong?: boolean;
  /** Explains why it can't be changed here. */
  onPressInfo?: () => void;
  /** Leads to where it can. */
  link?: { tx: TxKey; onPress: () => void };
};

/** With enlarged letters each stands below the other. Browsers don't tell how large they are, but keep words whole. */
const LEAST_WIDTH = 130;
const LONGEST_WORD = "min-content" as DimensionValue;

/** One of the patient's data under its name. */
export const DataRow = ({ labelTx, text: known, isLong = false, onPressInfo, link }: DataRowProps) => {
  const { fontScale } = useWindowDimensions();
  const text = known || (link ? "" : translate("details.notFound"));
  return (
    <View
      style={[styles.row, isLong ? styles.wholeLine : { minWidth: isWeb ? LONGEST_WORD : LEAST_WIDTH * fontScale }]}
    >
      <View style={styles.label}>
        <Text preset="smallerBold" tx={labelTx} style={styles.name} />
        {onPressInfo && (
          <Icon
            icon={Icons.QUESTION_THIN}
            size={20}
            accessibilityLabel={labelWith("myData.howToChange", translate(labelTx))}
            onPress={onPressInfo}
          />
        )}
      </View>
      {text ? <Text preset="regularTighter" text={text} style={styles.text} /> : null}
      {link && (
        <Text
          preset="linkColored"
          tx={link.tx}
          accessibilityLabel={labelWith(link.tx, translate(labelTx))}
          onPress={link.onPress}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexBasis: "45%", alignItems: "flex-start" },
  wholeLine: { flexBasis: "100%" },
  name: { lineHeight: 20 },
  // Breaks a long e-mail address.
  text: { maxWidth: "100%" },
  label: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
});
