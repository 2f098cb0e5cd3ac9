import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { FormatDateType } from "app/core/enums";
import { type DateValue, formatDate } from "app/core/helpers/dates";
import { formatPriceWithCurrency } from "app/core/helpers/formatPriceWithCurrency";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

export type PricePosition = "time" | "below";

export type StepEventProps = {
  time?: DateValue;
  names: string[];
  price?: number | null;
  pricePosition?: PricePosition;
  /** The doctor's name as it is shown. */
  doctor?: string;
  personnelId?: number;
  onPressPersonnel?: (personnelId?: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** Width of the column that holds the timeline's marks. */
export const MARKS_WIDTH = 60;

/** One service of a visit on its timeline. */
export const StepEvent = ({
  time,
  names,
  price,
  pricePosition = "time",
  doctor,
  personnelId,
  onPressPersonnel,
  onLayout,
}: StepEventProps) => {
  const priceLine = typeof price === "number" && price > 0 && <PriceLine price={price} />;
  return (
    <View style={styles.event}>
      <View style={styles.marks}>
        <View style={styles.dot} />
      </View>
      <View style={styles.content} onLayout={onLayout}>
        {time && (
          <View style={styles.timeRow}>
            <Text preset="sectionBold" text={formatDate(time, FormatDateType.HOURS_AND_MINUTES)} />
            <Icon icon={Icons.ALARM} size={22} style={styles.alarm} />
            <View style={styles.priceAtEnd}>{pricePosition === "time" && priceLine}</View>
          </View>
        )}
        {names.map((name) => (
          <Text key={name} preset="regularBold" text={name} />
        ))}
        {pricePosition === "below" && priceLine}
        {Boolean(doctor) && (
          <Text preset="linkSectionColored" text={doctor} onPress={() => onPressPersonnel?.(personnelId)} />
        )}
      </View>
    </View>
  );
};

const PriceLine = ({ price }: { price: number }) => (
  <Text>
    {translate("schedule.price")}
    <Text preset="regularBold" text={formatPriceWithCurrency(price)} />
  </Text>
);

const styles = StyleSheet.create({
  event: { flexDirection: "row", marginVertical: spacing.xs },
  marks: { width: MARKS_WIDTH, alignItems: "center" },
  dot: { width: 10, height: 10, borderRadius: 5, marginTop: 10, backgroundColor: color.primary },
  content: { flex: 1 },
  timeRow: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.xxs },
  alarm: { tintColor: color.primary },
  priceAtEnd: { marginLeft: "auto" },
});
