import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { trackEvent } from "app/core/analytics";
import { INTERNAL_REFERRAL_ID_PERSISTENCE_KEY, REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY } from "app/core/constants";
import { MMKVRemove } from "app/core/helpers/deviceStorage";
import { getPreviousRoute, navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** Floats over the search, tells how many visits there are, and leads to them. */
export const ShowSlotsButton = observer(function ShowSlotsButton() {
  const { appStore, filterStore, modalStore, slotStore } = useStores().stores;
  const { availableAppointmentsText, isFooterButtonAvailable } = filterStore;
  const { filtersEntitiesLoading, locationLoading, scheduleLoading } = appStore;

  const showSlots = () => {
    // Only a search that comes straight from a referral uses it up.
    if (getPreviousRoute()?.name !== "Referrals") {
      MMKVRemove(INTERNAL_REFERRAL_ID_PERSISTENCE_KEY);
      MMKVRemove(REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY);
    }
    trackEvent("filters_book_appointment");
    const open = () => {
      filterStore.setFiltersPopup("");
      navigate("FiltersSchedule");
    };
    const fail = (error?: unknown) => {
      if (!(error instanceof Error && error.message === "canceled")) modalStore.openUnknownErrorModal();
    };
    slotStore.getSchedule({}, open, fail);
  };
  return (
    <View style={styles.footer}>
      <Button
        preset={isFooterButtonAvailable ? "footer" : "footerDisabled"}
        text={availableAppointmentsText}
        disabled={!isFooterButtonAvailable || locationLoading || filtersEntitiesLoading}
        isLoading={scheduleLoading || filtersEntitiesLoading}
        onPress={showSlots}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { position: "absolute", bottom: 0, left: 0, right: 0, pointerEvents: "box-none" },
});
