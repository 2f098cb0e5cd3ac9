import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { Spinner } from "app/components/screen/Spinner";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { withoutBreaks } from "app/core/helpers/texts";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { callReservations } from "app/search/components/callReservations";
import { countedAppointmentsText } from "app/search/filters/appointmentsText";

type Way = {
  title: string;
  /** How many free visits it leads to, where that is known. */
  total?: number;
  onPress: () => unknown;
};

type WaysToVisitsProps = {
  /** Why there are no visits to choose from. */
  tx: TxKey;
  /** Absent while they are being looked for. */
  ways?: Way[];
};

/** In place of free visits: what leads to some, and who helps. */
export const WaysToVisits = ({ tx, ways }: WaysToVisitsProps) => (
  <View style={styles.content}>
    <Announcement preset="regularBoldTighter" tx={tx} />
    {ways ? (
      <>
        {ways.length > 0 && <Text preset="small" tx="search.nothingFree.steps" />}
        {ways.map(({ title, total, onPress }) => (
          <ButtonIconWithSubtitle
            key={title}
            title={title}
            subtitle={total === undefined ? undefined : countedAppointmentsText(total)}
            subtitleStyle={styles.count}
            rightIconSize={16}
            style={styles.way}
            onPress={onPress}
          />
        ))}
      </>
    ) : (
      <Spinner size="small" />
    )}
    <Text preset="small" tx="search.nothingFree.help" style={styles.help} />
    <Button
      preset="border"
      text={translate("search.nothingFree.call", {
        number: withoutBreaks(translate("contact.reservationPhoneContact")),
      })}
      onPress={callReservations}
    />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: spacing.xs, padding: spacing.s },
  way: { minHeight: 64 },
  count: { color: color.text },
  help: { marginTop: spacing.xs },
});
