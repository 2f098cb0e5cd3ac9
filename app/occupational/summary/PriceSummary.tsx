import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type PriceSummaryProps = { totalPrice: number; isWideScreen: boolean };

export const PriceSummary = ({ totalPrice, isWideScreen }: PriceSummaryProps) => (
  <View style={styles.block}>
    {!isWideScreen && <Separator />}
    <View style={styles.row}>
      <Icon icon={Icons.WALLET} size={18} style={styles.icon} />
      <Text>
        {translate("occupationalMedicine.referralSummary.totalPrice")}
        <Text
          preset="bold"
          text={`${Math.round(totalPrice)} ${translate("occupationalMedicine.referralSummary.currency")}`}
        />
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: spacing.s },
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  icon: { tintColor: color.primary },
});
