import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { translate } from "app/core/translate";

/** What a visit costs the patient. */
export const SchedulePrice = ({ price }: { price: number }) => (
  <View>
    <Text preset="smallGray" text={translate("schedule.price").trim()} style={styles.line} />
    <Text
      preset="regularBoldTighter"
      text={`${price.toFixed(2)} ${translate("schedule.currency")}`}
      style={styles.line}
    />
  </View>
);

const styles = StyleSheet.create({ line: { textAlign: "right" } });
