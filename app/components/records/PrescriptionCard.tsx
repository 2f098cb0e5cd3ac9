import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { AccessCode } from "app/components/records/AccessCode";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import { RecordCard } from "app/components/visits/RecordCard";
import type { PrescriptionRecord } from "app/core/entities/prescription";
import { FormatDateType } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type PrescriptionCardProps = {
  item: PrescriptionRecord;
  ownerId?: number;
  /** The prescribed drugs. */
  children: ReactNode;
  onPressSeePrescription: (prescription: PrescriptionRecord) => unknown;
  onPressSeeRelatedBooking?: (prescription: PrescriptionRecord) => unknown;
};

/** What every view of a prescription shows around its drugs. */
export const PrescriptionCard = ({
  item,
  ownerId,
  children,
  onPressSeePrescription,
  onPressSeeRelatedBooking,
}: PrescriptionCardProps) => (
  <RecordCard ownerId={ownerId}>
    <AccessCode code={item.accessCode} />
    <Text
      preset="regularTighter"
      text={`${translate("prescription.created")} ${formatDate(item.date, FormatDateType.DATE_WITH_DOTS_FORMAT)}`}
    />
    <Separator />
    {children}
    <View style={styles.links}>
      {Boolean(item.availableForDownload?.length) && (
        <Text
          preset="linkSmallColored"
          tx="prescription.seePrescription"
          onPress={() => onPressSeePrescription(item)}
        />
      )}
      {item.bookingId !== undefined && onPressSeeRelatedBooking && (
        <Text
          preset="linkSmallColored"
          tx="prescription.seeRelatedBooking"
          onPress={() => onPressSeeRelatedBooking(item)}
        />
      )}
    </View>
  </RecordCard>
);

const styles = StyleSheet.create({
  links: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: spacing.s },
});
