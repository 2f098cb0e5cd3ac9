import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { RecordLinks } from "app/components/records/RecordLinks";
import { Separator } from "app/components/screen/Separator";
import { LabelledText } from "app/components/texts/LabelledText";
import { Text } from "app/components/texts/Text";
import { RecordCard } from "app/components/visits/RecordCard";
import type { InternalReferralRecord } from "app/core/entities/referral";
import { formatDay } from "app/core/helpers/dates";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type ListItemInternalReferralProps = { item: InternalReferralRecord; showUserName?: boolean };

/** A referral to our own facilities, and the way to the visit that it orders. */
export const ListItemInternalReferral = ({ item, showUserName }: ListItemInternalReferralProps) => {
  const { onPressScheduleAppointment, onPressSeeRelatedBooking } = useStores().stores.referralStore;
  const { date, expDate, services, contract } = item;
  const names = services?.map(({ name }) => name) ?? [];
  return (
    <RecordCard ownerId={showUserName ? item.person.id : undefined} names={names}>
      <LabelledText labelTx="referrals.referralValidTo" text={formatDay(date) || translate("referrals.notIndicated")} />
      <Separator />
      <LabelledText
        labelTx="referrals.referralSuggestionTime"
        text={formatDay(expDate) || translate("referrals.notIndicated")}
      />
      <Separator />
      <Text preset="smallGray" tx="referrals.consultationsAndTests" />
      {names.map((name) => (
        <Text key={name} preset="mediumSectionBold" text={name} />
      ))}
      <Separator />
      <LabelledText labelTx="referrals.payer" text={contract?.name || translate("referrals.notIndicated")} />
      <RecordLinks onPressVisit={item.bookingId ? () => onPressSeeRelatedBooking(item) : undefined} />
      {item.bookingServiceId !== undefined && (
        <Button
          preset="bookingPrimary"
          tx="referrals.scheduleAppointment"
          style={styles.schedule}
          onPress={() => onPressScheduleAppointment(item)}
        />
      )}
    </RecordCard>
  );
};

const styles = StyleSheet.create({ schedule: { alignSelf: "flex-start", paddingHorizontal: spacing.s } });
