import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { cardColumn } from "app/components/lists/cardColumn";
import { LoadedList } from "app/components/lists/LoadedList";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { Loading } from "app/components/screen/Loading";
import { Heading } from "app/components/texts/Heading";
import { trackEvent } from "app/core/analytics";
import type { Facility } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { FacilityPickerModal } from "app/occupational/referrals/FacilityPickerModal";
import { OccupationalReferralListItem } from "app/occupational/referrals/OccupationalReferralListItem";
import { OccupationalReferralListLocalStore } from "app/occupational/referrals/OccupationalReferralListLocalStore";
import { OCCUPATIONAL_MEDICINE } from "app/occupational/referrals/occupationalMedicine";

/** The referrals of the patient's employers, and the way to an examination for each. */
export const OccupationalReferralListScreen = observer(function OccupationalReferralListScreen({
  navigation,
  route,
}: ScreenProps<"OccupationalReferralList">) {
  const { authStore, examinationStore, filterStore, layoutStore, occupationalMedicineStore } = useStores().stores;
  const { occupationalReferralId } = examinationStore;
  const { error, load, state, value } = occupationalMedicineStore.occupationalReferralsData;
  const [local] = useState(() => new OccupationalReferralListLocalStore());
  useFocusEffect(
    useCallback(() => {
      load();
    }, [load]),
  );

  const schedule = async (id: number) => {
    local.startLoading(id);
    examinationStore.setReferralId(id);
    filterStore.searchFor(authStore.user?.id);
    filterStore.clearFilters();
    const haveCome = await filterStore.listFacilitiesOf(OCCUPATIONAL_MEDICINE);
    // The referral that was pressed last has an answer of its own.
    if (local.loadingId !== id) return;
    // Who has gone on to something else meanwhile isn't asked there.
    if (navigation.isFocused()) local.showFacilities(!haveCome);
    else local.stopLoading();
  };
  const handleFacilitySelect = async ({ id }: Facility) => {
    local.closeModal();
    trackEvent("filters_press", { type: Filters.FACILITIES });
    const facilities = filterStore.badgesOf(Filters.FACILITIES);
    filterStore.setFilters(
      Filters.FACILITIES,
      facilities.map((facility) => ({ ...facility, isSelected: facility.id === id })),
    );
    const query = { referralId: occupationalReferralId, facilityId: id };
    const isListed = await examinationStore.getOccupationalMedicineSchedule(query);
    if (!isListed) return;
    navigation.navigate("FiltersSchedule", {
      occupationalReferralMode: true,
      occupationalStep: "consultation",
    });
  };

  const scheduleNew = useEffectEvent(() => {
    navigation.setParams({ redirectToFiltersSchedule: undefined });
    if (occupationalReferralId !== null) schedule(occupationalReferralId);
  });
  const isNew = Boolean(route.params?.redirectToFiltersSchedule);
  useEffect(() => {
    if (isNew) scheduleNew();
  }, [isNew]);

  return (
    <FeatureScreen titleTx="occupationalMedicine.title">
      <LoadedList
        isInTwoColumns={layoutStore.isWebAndIsLargerScreen}
        style={styles.list}
        data={value}
        extraData={local.loadingId}
        keyExtractor={({ id }) => String(id)}
        state={state}
        isOutdated={state === "ready" && error !== undefined}
        onRetry={load}
        onRefresh={load}
        emptyTx="occupationalMedicine.empty"
        contentContainerStyle={cardColumn}
        ListHeaderComponent={<Heading preset="bold" tx="occupationalMedicine.referrals" />}
        renderItem={({ item }) => (
          <OccupationalReferralListItem
            occupationalReferral={item}
            isLoading={local.loadingId === item.id}
            onSchedulePress={() => schedule(item.id)}
          />
        )}
      />
      <Button
        preset="footer"
        tx="occupationalMedicine.addNewReferral"
        onPress={() => navigation.navigate("ReferralEmployerDetails")}
      />
      <FacilityPickerModal
        openModal={local.openModal}
        hasFailed={local.haveFacilitiesFailed}
        filtersFacilities={filterStore.badgesOf(Filters.FACILITIES)}
        handleFacilitySelect={handleFacilitySelect}
        onRetry={() => occupationalReferralId !== null && schedule(occupationalReferralId)}
        onClose={local.closeModal}
      />
      <Loading isLoading={examinationStore.isBusy} />
    </FeatureScreen>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 } });
