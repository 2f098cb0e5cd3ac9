import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { getPersonnelById } from "app/api/getPersonnelById";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { Text } from "app/components/texts/Text";
import type { Personnel, ScheduleSlot } from "app/core/entities/search";
import { fullName } from "app/core/helpers/fullName";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useLoadedValue } from "app/core/useLoadedValue";
import { useStores } from "app/core/useStores";

/** Who sees the patient. The photo comes when it has loaded; nothing waits for it. */
export const VisitDoctor = observer(function VisitDoctor({ personnel }: Pick<ScheduleSlot, "personnel">) {
  const { accountStore } = useStores().stores;
  const { id = 0, degree, firstName, lastName } = personnel;
  const profile = useLoadedValue<Personnel | null>(null, () => getPersonnelById(id), id > 0);

  const showProfile = () =>
    id && navigate("PersonnelDetails", { personnelId: id, accountId: accountStore.currentUser?.id });
  const openProfile = id && firstName && lastName ? showProfile : undefined;
  const name = openProfile ? formatFullPersonnelName(degree, firstName, lastName) : fullName(personnel);
  if (!name) return null;
  return (
    <View style={styles.row}>
      <PersonnelImage barcodeImage={profile.value?.picture} size={60} />
      <Text preset={openProfile ? "linkColored" : "regular"} text={name} style={styles.name} onPress={openProfile} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.s },
  name: { flexShrink: 1, lineHeight: 24 },
});
