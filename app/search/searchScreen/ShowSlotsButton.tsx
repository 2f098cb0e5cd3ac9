import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { footerWidth } from "app/components/buttons/buttonPresets";
import { BottomSheetModal, type BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import { trackEvent } from "app/core/analytics";
import { Filters } from "app/core/enums";
import { getPreviousRoute, navigate, watchLeaving } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { NothingFree } from "app/search/components/NothingFree";
import { useSpokenCount } from "app/search/searchScreen/useSpokenCount";

/** Stays in view below the search, tells how many visits there are, and leads to them. */
export const ShowSlotsButton = observer(function ShowSlotsButton() {
  const { filterStore, modalStore, slotStore } = useStores().stores;
  const { availableAppointmentsText, isFooterButtonAvailable } = filterStore;
  useSpokenCount(slotStore.isLoading || slotStore.isTotalOutdated ? undefined : availableAppointmentsText);

  const showSlots = async () => {
    // Only a search that comes straight from a referral uses it up.
    if (getPreviousRoute()?.name !== "Referrals") filterStore.dropReferral();
    trackEvent("filters_book_appointment");
    const hasLeft = watchLeaving();
    const outcome = await slotStore.getSchedule();
    if (hasLeft()) return;
    if (outcome === "failed") modalStore.openUnknownErrorModal();
    if (outcome !== "done" || slotStore.scheduleTotal === 0) return;
    filterStore.setFiltersPopup("");
    navigate("FiltersSchedule");
  };
  return (
    <View style={styles.footer}>
      <WhatNow showSlots={showSlots} />
      <Button
        preset={isFooterButtonAvailable ? "footer" : "footerDisabled"}
        text={availableAppointmentsText}
        disabled={!isFooterButtonAvailable}
        isLoading={slotStore.isLoading}
        onPress={showSlots}
      />
    </View>
  );
});

/** Nobody is left with a search that finds nothing. */
const WhatNow = observer(function WhatNow({ showSlots }: { showSlots: () => unknown }) {
  const { filterStore, slotStore } = useStores().stores;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const takeStep = useRef<() => void>(undefined);
  const hasLeft = useRef<() => boolean>(() => false);
  const isSearching =
    filterStore.isAnyOf(Filters.SERVICES) || filterStore.isAnyOf(Filters.PAYERS) || slotStore.isLoading;
  const isUnknown = slotStore.scheduleRequestError || slotStore.isTotalOutdated;
  if (isSearching || isUnknown || slotStore.scheduleTotal > 0) return null;

  const open = () => {
    takeStep.current = undefined;
    hasLeft.current = watchLeaving();
    sheet.current?.present();
  };
  // Until it has closed, the sheet keeps a second tap from what lies below.
  const close = (take: () => void) => {
    takeStep.current = take;
    sheet.current?.dismiss();
  };
  return (
    <>
      <Button preset="border" tx="search.nothingFree.whatNow" style={footerWidth} onPress={open} />
      <BottomSheetModal
        ref={sheet}
        snapPoints={SNAP_POINTS}
        label={translate("search.nothingFree.whatNow")}
        onDismiss={() => takeStep.current?.()}
      >
        <ScrollView>
          <NothingFree showVisits={() => hasLeft.current() || showSlots()} onTake={close} />
        </ScrollView>
      </BottomSheetModal>
    </>
  );
});

const SNAP_POINTS = ["75%"];

const styles = StyleSheet.create({
  footer: { backgroundColor: color.background },
});
