import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { usePressOnce } from "app/components/buttons/usePressOnce";
import { PrescribedDrug } from "app/components/records/PrescribedDrug";
import { PrescriptionCard } from "app/components/records/PrescriptionCard";
import type { PrescriptionRecord } from "app/core/entities/prescription";
import { spacing } from "app/core/theme/spacing";

type ListItemPrescriptionProps = {
  item: PrescriptionRecord;
  showUserName?: boolean;
  /** On the page of the visit at which it was issued. */
  isBookingScreen?: boolean;
  navigateToReorderScreen: (prescription: PrescriptionRecord) => unknown;
};

/** A prescription with its code, its drugs, and the way to have them again. */
export const ListItemPrescription = ({
  item,
  showUserName,
  isBookingScreen,
  navigateToReorderScreen,
}: ListItemPrescriptionProps) => {
  const { press: reorder, isWorking } = usePressOnce(() => navigateToReorderScreen(item));
  return (
    <PrescriptionCard item={item} showUserName={showUserName} hasVisitLink={!isBookingScreen}>
      {item.drugs.map((drug) => (
        <PrescribedDrug key={drug.id} drug={drug} />
      ))}
      {item.drugs.some(({ orderable }) => orderable) && (
        <Button
          preset="small"
          tx="prescription.reorder"
          hitSlop={spacing.xxs}
          disabled={isWorking}
          isLoading={isWorking}
          style={styles.reorder}
          onPress={reorder}
        />
      )}
    </PrescriptionCard>
  );
};

const styles = StyleSheet.create({ reorder: { alignSelf: "flex-start", paddingHorizontal: spacing.s } });
