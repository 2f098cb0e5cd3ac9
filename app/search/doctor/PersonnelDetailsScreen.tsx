import { observer } from "mobx-react-lite";
import { useCallback, useEffect } from "react";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { Spinner } from "app/components/screen/Spinner";
import { trackEvent } from "app/core/analytics";
import { goBack, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { PersonnelDetails } from "app/search/doctor/PersonnelDetails";

const showHistory = () => {
  trackEvent("personnel_show_history");
  navigate("PersonnelBookings");
};

/** A doctor's profile. */
export const PersonnelDetailsScreen = observer(function PersonnelDetailsScreen({
  route,
}: ScreenProps<"PersonnelDetails">) {
  const { accountStore, authStore, detailsStore } = useStores().stores;
  const { personnelId } = route.params;
  const { isGuestAccount } = authStore;
  const { chosenUserId } = accountStore;
  const { personnelDetails } = detailsStore;
  const { items, isLoading } = detailsStore.personnelVisits;

  const load = useCallback(() => {
    detailsStore.getPersonnelDetails(personnelId);
    if (!isGuestAccount) detailsStore.getPersonnelVisits(personnelId, chosenUserId);
  }, [detailsStore, personnelId, chosenUserId, isGuestAccount]);
  useEffect(load, [load]);

  return (
    <Screen
      preset="scroll"
      unsafe
      headerOptions={{ headerTx: "search.personnelDetails", fixed: true, onLeftPress: goBack }}
      childContainerStyle={pageContent}
    >
      {personnelDetails && (
        <PersonnelDetails
          personnel={personnelDetails}
          isMedicalHistory={items.length > 0}
          isMedicalHistoryLoading={isLoading}
          onPressShowHistory={showHistory}
        />
      )}
      {!personnelDetails && detailsStore.isPersonnelLoading && <Spinner />}
      {detailsStore.hasPersonnelFailed && <FailedLoad tx="search.profileFailed" onRetry={load} />}
    </Screen>
  );
});
