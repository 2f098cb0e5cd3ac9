import { observer } from "mobx-react-lite";
import { getPersonnelById } from "app/api/getPersonnelById";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { Spinner } from "app/components/screen/Spinner";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import type { Personnel } from "app/core/entities/search";
import { goBack, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useLoadedValue } from "app/core/useLoadedValue";
import { useStores } from "app/core/useStores";
import { getPastVisits } from "app/search/doctor/getPastVisits";
import { PersonnelDetails } from "app/search/doctor/PersonnelDetails";

/** A doctor's profile. */
export const PersonnelDetailsScreen = observer(function PersonnelDetailsScreen({
  route,
}: ScreenProps<"PersonnelDetails">) {
  const { accountStore, authStore } = useStores().stores;
  const { personnelId } = route.params;
  const { isGuestAccount } = authStore;
  const profile = useLoadedValue<Personnel | null>(null, () => getPersonnelById(personnelId));
  const { load, state, value: personnel } = profile;
  const findLastVisit = () => getPastVisits(personnelId, accountStore.chosenUserId, { limit: 1, offset: 0 });
  const lastVisit = useLoadedValue<Booking[]>([], findLastVisit, !isGuestAccount);

  const showHistory = () => {
    trackEvent("personnel_show_history");
    if (personnel) navigate("PersonnelBookings", { personnel, accountId: accountStore.chosenAccount?.id });
  };
  return (
    <Screen
      preset="scroll"
      unsafe
      headerOptions={{ headerTx: "search.personnelDetails", fixed: true, onLeftPress: goBack }}
      childContainerStyle={pageContent}
    >
      {personnel && (
        <PersonnelDetails
          personnel={personnel}
          isMedicalHistory={lastVisit.value.length > 0}
          isMedicalHistoryLoading={lastVisit.isLoading}
          onPressShowHistory={showHistory}
        />
      )}
      {state === "loading" && <Spinner />}
      {state === "failed" && <FailedLoad tx="search.profileFailed" onRetry={load} />}
    </Screen>
  );
});
