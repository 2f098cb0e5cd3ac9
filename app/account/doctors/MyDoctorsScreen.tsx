import { useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ListItemMyDoctors } from "app/account/doctors/ListItemMyDoctors";
import { Button } from "app/components/buttons/Button";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { EmptyNotice } from "app/components/lists/EmptyNotice";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { ListWithArrows } from "app/components/lists/ListWithArrows";
import { useAccountLoad } from "app/components/records/useAccountLoad";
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

const showProfile = (personnelId: number) => navigate("PersonnelDetails", { personnelId });

/** The doctors whom the patient has seen, each with the way to another visit. */
export const MyDoctorsScreen = observer(function MyDoctorsScreen() {
  useAccountLoad(useStores().stores.myDoctorsStore.getMyDoctorsData);
  return (
    <FeatureScreen preset="scroll" titleTx="myDoctors.title">
      <View style={styles.top}>
        <TwoColumns>
          <AccountChoice isSingle />
          <TextHint iconOnTop title={translate("myDoctors.visitedDoctors")} containerStyle={styles.hint} />
        </TwoColumns>
      </View>
      <Doctors />
    </FeatureScreen>
  );
});

const Doctors = observer(function Doctors() {
  const { filterStore, myDoctorsStore } = useStores().stores;
  const { findSearch, getMyDoctorsData, list, visitedDoctors } = myDoctorsStore;
  const navigation = useNavigation();
  const book = async ({ id }: Personnel) => {
    trackEvent("my_doctors_book");
    const search = await findSearch(id);
    if (!search) return;
    filterStore.clearFilters();
    navigation.navigate("FiltersSearch", search);
  };
  if (list.state === "loading") return <Spinner />;
  if (list.state === "failed") return <FailedLoad style={styles.notice} onRetry={getMyDoctorsData} />;
  if (visitedDoctors.length === 0) return <NoDoctors />;
  return (
    <ListWithArrows
      data={visitedDoctors}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ListItemMyDoctors item={item} navigateToPersonnel={showProfile} onPressBook={book} />}
      flatListStyle={styles.cards}
    />
  );
});

const NoDoctors = () => {
  const { filterStore } = useStores().stores;
  const search = () => {
    filterStore.clearFilters();
    navigate("FiltersSearch");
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
