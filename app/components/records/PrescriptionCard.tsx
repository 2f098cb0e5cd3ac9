import type { ReactNode } from "react";
import { AccessCode } from "app/components/records/AccessCode";
import { RecordLinks } from "app/components/records/RecordLinks";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { RecordCard } from "app/components/visits/RecordCard";
import type { PrescriptionRecord } from "app/core/entities/prescription";
import { FormatDateType } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type PrescriptionCardProps = {
  item: PrescriptionRecord;
  showUserName?: boolean;
  /** Leads to the visit at which it was issued. */
  hasVisitLink?: boolean;
  /** The prescribed drugs. */
  children: ReactNode;
};

/** What every view of a prescription shows around its drugs. */
export const PrescriptionCard = ({ item, showUserName, hasVisitLink, children }: PrescriptionCardProps) => {
  const { onPressSeePrescription, onPressSeeRelatedBooking } = useStores().stores.prescriptionStore;
  const { accessCode, date, user, availableForDownload, bookingId } = item;
  return (
    <RecordCard ownerId={showUserName ? user.id : undefined} names={item.drugs.map(({ name }) => name)}>
      <AccessCode tx="prescription.accessCode" code={accessCode} />
      <Text
        preset="regularTighter"
        text={`${translate("prescription.created")} ${formatDate(date, FormatDateType.DATE_WITH_DOTS_FORMAT)}`}
      />
      <Separator />
      {children}
      <RecordLinks
        fileTx="prescription.seePrescription"
        onPressFile={availableForDownload?.[0] ? () => onPressSeePrescription(item) : undefined}
        onPressVisit={hasVisitLink && bookingId ? () => onPressSeeRelatedBooking(item) : undefined}
      />
    </RecordCard>
  );
};
