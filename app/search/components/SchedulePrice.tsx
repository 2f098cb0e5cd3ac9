import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { formatPriceWithCurrency } from "app/core/helpers/formatPriceWithCurrency";
import { translate } from "app/core/translate";

/** What a visit costs the patient. */
export const SchedulePrice = ({ price }: { price: number }) => (
  <View>
    <Text preset="smallGray" text={translate("schedule.price").trim()} style={styles.line} />
    <Text preset="regularBoldTighter" text={formatPriceWithCurrency(price)} style={styles.line} />
  </View>
);

const styles = StyleSheet.create({ line: { textAlign: "right" } });
