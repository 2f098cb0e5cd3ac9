import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { getPersonnelById } from "app/api/getPersonnelById";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { Text } from "app/components/texts/Text";
import type { Personnel, ScheduleSlot } from "app/core/entities/search";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";
import { LoadedValue } from "app/core/LoadedValue";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** Who sees the patient. The photo comes when it has loaded; nothing waits for it. */
export const VisitDoctor = observer(function VisitDoctor({ personnel }: Pick<ScheduleSlot, "personnel">) {
  const { accountStore } = useStores().stores;
  const { id = 0, degree, firstName, lastName } = personnel;
  const [profile] = useState(() => new LoadedValue<Personnel | null>(null, () => getPersonnelById(id)));
  useEffect(() => {
    if (id) profile.load();
  }, [profile, id]);

  const showProfile = () =>
    id && navigate("PersonnelDetails", { personnelId: id, accountId: accountStore.currentUser?.id });
  const openProfile = id && firstName && lastName ? showProfile : undefined;
  const name = openProfile
    ? formatFullPersonnelName(degree, firstName, lastName)
    : [firstName, lastName].filter(Boolean).join(" ");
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
