import { useState } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { PrescribedDrug } from "app/components/records/PrescribedDrug";
import { PrescriptionCard } from "app/components/records/PrescriptionCard";
import type { PrescriptionRecord } from "app/core/entities/prescription";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type ListItemPrescriptionProps = {
  item: PrescriptionRecord;
  showUserName?: boolean;
  navigateToReorderScreen: (prescription: PrescriptionRecord) => unknown;
  onPressSeePrescription: (prescription: PrescriptionRecord) => unknown;
  /** Absent on the page of the visit itself. */
  onPressSeeRelatedBooking?: (prescription: PrescriptionRecord) => unknown;
};

/** A prescription with its code, its drugs, and the way to have them again. */
export const ListItemPrescription = ({
  item,
  showUserName,
  navigateToReorderScreen,
  ...links
}: ListItemPrescriptionProps) => {
  const [isChecking, setIsChecking] = useState(false);
  const reorder = async () => {
    setIsChecking(true);
    await navigateToReorderScreen(item);
    setIsChecking(false);
  };
  return (
    <PrescriptionCard {...links} item={item} ownerId={showUserName ? item.user.id : undefined}>
      {item.drugs.map((drug) => (
        <PrescribedDrug key={drug.id} drug={drug} />
      ))}
      {item.drugs.some(({ orderable }) => orderable) && (
        <Button
          preset="small"
          tx="prescription.reorder"
          accessibilityLabel={`${translate("prescription.reorder")}: ${item.drugs.map(({ name }) => name).join(", ")}`}
          disabled={isChecking}
          isLoading={isChecking}
          style={styles.reorder}
          onPress={reorder}
        />
      )}
    </PrescriptionCard>
  );
};

const styles = StyleSheet.create({ reorder: { alignSelf: "flex-start", paddingHorizontal: spacing.s } });
