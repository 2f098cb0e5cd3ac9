import { useWindowDimensions } from "react-native";
import { AccessCode } from "app/components/records/AccessCode";
import { RecordLinks } from "app/components/records/RecordLinks";
import { Separator } from "app/components/screen/Separator";
import { LabelledText } from "app/components/texts/LabelledText";
import { Text } from "app/components/texts/Text";
import { RecordCard } from "app/components/visits/RecordCard";
import type { ExternalReferralRecord } from "app/core/entities/referral";
import { formatDay } from "app/core/helpers/dates";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type ListItemReferralProps = {
  item: ExternalReferralRecord;
  showUserName?: boolean;
  /** On the page of the visit at which it was issued. */
  isBookingScreen?: boolean;
};

/** From the first day to the last one, in letters of the usual size. */
const PERIOD_WIDTH = 160;

/** A national e-referral with the code that any provider asks for. */
export const ListItemReferral = ({ item, showUserName, isBookingScreen }: ListItemReferralProps) => {
  const { onPressSeeReferral, onPressSeeRelatedBooking } = useStores().stores.referralStore;
  const { accessCode, date, visitDateFrom, visitDateTo, icd10, name, branchName, availableForDownload } = item;
  const validTo = formatDay(date);
  const [firstDay, lastDay] = [visitDateFrom, visitDateTo].map(formatDay);
  const { width, fontScale } = useWindowDimensions();
  // Large letters need a line for each of the two days.
  const hasRoom = width - 4 * spacing.s >= PERIOD_WIDTH * fontScale;
  return (
    <RecordCard ownerId={showUserName ? item.user.id : undefined} names={[name]}>
      {Boolean(accessCode) && <AccessCode tx="referrals.accessCode" code={accessCode} />}
      {validTo !== "" && <LabelledText labelTx="referrals.eReferralValidTo" text={validTo} />}
      <Separator />
      <LabelledText
        labelTx="referrals.eReferralSuggestionTime"
        text={
          firstDay && lastDay ? `${firstDay}/${hasRoom ? "" : "\u200b"}${lastDay}` : translate("referrals.notIndicated")
        }
      />
      <Separator />
      {icd10?.name && (
        <>
          <LabelledText labelTx="referrals.primaryDiagnosis" text={icd10.name} />
          <Separator />
        </>
      )}
      <Text preset="regularTighter">
        <Text preset="regularBoldTighter" text={name} />
        {branchName && `${name ? ": " : ""}${branchName}`}
      </Text>
      <RecordLinks
        fileTx="referrals.seeReferral"
        onPressFile={availableForDownload?.[0] ? () => onPressSeeReferral(item) : undefined}
        onPressVisit={item.bookingId && !isBookingScreen ? () => onPressSeeRelatedBooking(item) : undefined}
      />
    </RecordCard>
  );
};
