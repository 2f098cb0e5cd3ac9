import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { formatPriceWithCurrency } from "app/core/helpers/formatPriceWithCurrency";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type CartPriceTotalProps = { arePaidSeparately: boolean; priceTotal?: number };

export const CartPriceTotal = ({ arePaidSeparately, priceTotal }: CartPriceTotalProps) => (
  <View style={styles.row}>
    <Icon icon={Icons.GREEDY_HAND} size={65} />
    <View style={styles.texts}>
      <Text preset="mediumSection">
        {translate("schedule.totalAmount")}
        <Text
          preset="mediumSectionBold"
          text={formatPriceWithCurrency(priceTotal) || translate("schedule.priceUnknown")}
        />
      </Text>
      {arePaidSeparately && <Text preset="smallTighter" tx="schedule.paySeparately" />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.s },
  texts: { flex: 1, gap: spacing.xxxs },
});
