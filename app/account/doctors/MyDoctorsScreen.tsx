import { useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ListItemMyDoctors } from "app/account/doctors/ListItemMyDoctors";
import { MyDoctorsStore } from "app/account/doctors/MyDoctorsStore";
import { Button } from "app/components/buttons/Button";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { EmptyNotice } from "app/components/lists/EmptyNotice";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { ListWithArrows } from "app/components/lists/ListWithArrows";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { pageContent } from "app/components/screen/pageContent";
import { Spinner } from "app/components/screen/Spinner";
import { TwoColumns } from "app/components/screen/TwoColumns";
import { TextHint } from "app/components/texts/TextHint";
import { trackEvent } from "app/core/analytics";
import type { Personnel } from "app/core/entities/search";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** The doctors whom the patient has seen, each with the way to another visit. */
export const MyDoctorsScreen = observer(function MyDoctorsScreen() {
  const { accountStore, authStore } = useStores().stores;
  const patientId = accountStore.currentAccount?.id ?? authStore.user?.id;
  return (
    <FeatureScreen preset="scroll" titleTx="myDoctors.title">
      <View style={styles.top}>
        <TwoColumns>
          <AccountChoice />
          <TextHint iconOnTop title={translate("myDoctors.visitedDoctors")} containerStyle={styles.hint} />
        </TwoColumns>
      </View>
      <Doctors key={patientId} patientId={patientId} />
    </FeatureScreen>
  );
});

type DoctorsProps = { patientId?: number };

const Doctors = observer(function Doctors({ patientId }: DoctorsProps) {
  const rootStore = useStores();
  const { filterStore } = rootStore.stores;
  const [{ findSearch, list, visitedDoctors }] = useState(() => new MyDoctorsStore(rootStore, patientId).build());
  const { load, state } = list;
  useEffect(() => {
    load();
  }, [load]);
  const navigation = useNavigation();
  const showProfile = (personnelId: number) => navigate("PersonnelDetails", { personnelId, accountId: patientId });
  const book = async ({ id }: Personnel) => {
    trackEvent("my_doctors_book");
    const search = await findSearch(id);
    if (!search) return;
    filterStore.clearFilters();
    navigation.navigate("FiltersSearch", search);
  };
  if (state === "loading") return <Spinner />;
  if (state === "failed") return <FailedLoad style={styles.notice} onRetry={load} />;
  if (visitedDoctors.length === 0) return <NoDoctors patientId={patientId} />;
  return (
    <ListWithArrows
      data={visitedDoctors}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ListItemMyDoctors item={item} navigateToPersonnel={showProfile} onPressBook={book} />}
      flatListStyle={styles.cards}
    />
  );
});

const NoDoctors = ({ patientId }: DoctorsProps) => {
  const { filterStore } = useStores().stores;
  const search = () => {
    filterStore.clearFilters();
    navigate("FiltersSearch", { accountId: patientId });
  };
  return (
    <View style={pageContent}>
      <EmptyNotice tx="myDoctors.notMadeAnyAppointmentWithAnyDoctor" />
      <Button preset="bookingPrimary" tx="schedule.bookRegistration" onPress={search} />
    </View>
  );
};

const styles = StyleSheet.create({
  top: { padding: spacing.s },
  hint: { marginTop: 0 },
  notice: pageContent,
  cards: { paddingTop: 0, paddingHorizontal: spacing.s },
});
