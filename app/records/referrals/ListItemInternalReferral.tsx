import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { RecordLinks } from "app/components/records/RecordLinks";
import { Separator } from "app/components/screen/Separator";
import { LabelledText } from "app/components/texts/LabelledText";
import { Text } from "app/components/texts/Text";
import { RecordCard } from "app/components/visits/RecordCard";
import { useNamedOwner } from "app/components/visits/useNamedOwner";
import type { InternalReferralRecord } from "app/core/entities/referral";
import { formatDay } from "app/core/helpers/dates";
import { labelWith } from "app/core/helpers/labelWith";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type ListItemInternalReferralProps = { item: InternalReferralRecord; showUserName?: boolean };

/** A referral to our own facilities, and the way to the visit that it orders. */
export const ListItemInternalReferral = observer(function ListItemInternalReferral({
  item,
  showUserName,
}: ListItemInternalReferralProps) {
  const { onPressScheduleAppointment, onPressSeeRelatedBooking } = useStores().stores.referralStore;
  const { date, expDate, services, contract } = item;
  const names = services?.map(({ name }) => name) ?? [];
  const ownerId = showUserName ? item.person.id : undefined;
  const owner = useNamedOwner(ownerId);
  return (
    <RecordCard ownerId={ownerId}>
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
      <RecordLinks
        names={[...names, owner?.name]}
        onPressVisit={item.bookingId ? () => onPressSeeRelatedBooking(item) : undefined}
      />
      {item.bookingServiceId !== undefined && (
        <Button
          preset="bookingPrimary"
          tx="referrals.scheduleAppointment"
          accessibilityLabel={labelWith("referrals.scheduleAppointment", ...names, owner?.name)}
          style={styles.schedule}
          onPress={() => onPressScheduleAppointment(item)}
        />
      )}
    </RecordCard>
  );
});

const styles = StyleSheet.create({ schedule: { alignSelf: "flex-start", paddingHorizontal: spacing.s } });
