import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { Text } from "app/components/texts/Text";
import type { ScheduleSlot } from "app/core/entities/search";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** Who sees the patient. The photo comes when it has loaded; nothing waits for it. */
export const VisitDoctor = observer(function VisitDoctor({ personnel }: Pick<ScheduleSlot, "personnel">) {
  const { accountStore, detailsStore } = useStores().stores;
  const { personnelDetails } = detailsStore;
  const { id, degree, firstName, lastName } = personnel;
  useEffect(() => {
    if (id) detailsStore.getPersonnelDetails(id);
  }, [detailsStore, id]);

  const showProfile = () =>
    id && navigate("PersonnelDetails", { personnelId: id, accountId: accountStore.currentUser?.id });
  const openProfile = id && firstName && lastName ? showProfile : undefined;
  const name = openProfile
    ? formatFullPersonnelName(degree, firstName, lastName)
    : [firstName, lastName].filter(Boolean).join(" ");
  if (!name) return null;
  return (
    <View style={styles.row}>
      <PersonnelImage
        barcodeImage={id && personnelDetails?.id === id ? personnelDetails.picture : undefined}
        size={60}
      />
      <Text preset={openProfile ? "linkColored" : "regular"} text={name} style={styles.name} onPress={openProfile} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.s },
  name: { flexShrink: 1, lineHeight: 24 },
});
