import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { pageContent, wideColumn } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { Separator } from "app/components/screen/Separator";
import { LAB_SERVICE_ID, OCCUPATIONAL_SERVICE_ID } from "app/core/constants";
import { finishWith, goBack, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { ActionButtons } from "app/occupational/summary/ActionButtons";
import { calculateTotalOccupationalPrice } from "app/occupational/summary/calculateTotalOccupationalPrice";
import { DoctorCard } from "app/occupational/summary/DoctorCard";
import { PriceSummary } from "app/occupational/summary/PriceSummary";
import { TimelineSection } from "app/occupational/summary/TimelineSection";

const WIDE = 1024;
const BOTH = [LAB_SERVICE_ID, OCCUPATIONAL_SERVICE_ID];

/** Both appointments, which are booked together. */
export const OccupationalReferralSummaryScreen = observer(function OccupationalReferralSummaryScreen({
  navigation,
}: ScreenProps<"ReferralSummary">) {
  const { authStore, bookingStore, examinationStore, layoutStore } = useStores().stores;
  const { occupationalMedicineData } = examinationStore;
  const { laboratoryTest, occupationalVisit } = occupationalMedicineData;
  const totalPrice = calculateTotalOccupationalPrice(occupationalMedicineData);
  const isWideScreen = layoutStore.windowWidth >= WIDE;
  const accountId = authStore.user?.id;
  const openProfile = (personnelId: number) => navigate("PersonnelDetails", { accountId, personnelId });

  /** Not every price is told before. The cart has just been read, or says itself that it couldn't be. */
  const isToPay = () =>
    totalPrice > 0 ||
    bookingStore.cart.error !== undefined ||
    bookingStore.bookingsToPay.some(({ service }) => BOTH.includes(service.id));

  const handleOnBook = async () => {
    if (!(await examinationStore.bookBoth())) return;
    // Who has gone elsewhere meanwhile learns of it there, and keeps what they have begun.
    const [name, params] = isToPay()
      ? (["ScheduleCart", { accountId }] as const)
      : (["ScheduleResult", { accountId, isChangeBooking: false }] as const);
    if (navigation.isFocused()) finishWith(navigation, name, params);
    else navigate(name, params);
  };
  return (
    <Screen
      preset="scroll"
      isWide={isWideScreen}
      unsafe
      headerOptions={{
        headerTx: "occupationalMedicine.referralSummary.scheduleVisit",
        fixed: true,
        onLeftPress: goBack,
      }}
      childContainerStyle={[pageContent, isWideScreen && styles.wide]}
    >
      {laboratoryTest && occupationalVisit && (
        <>
          <DoctorCard
            visit={occupationalVisit}
            containerStyle={isWideScreen && styles.doctor}
            onPressPersonnel={openProfile}
          />
          {!isWideScreen && <Separator />}
          <TimelineSection
            occupationalMedicineData={occupationalMedicineData}
            containerStyle={isWideScreen && styles.timeline}
            onPressPersonnel={openProfile}
          />
          <View style={[styles.end, isWideScreen && styles.column]}>
            {totalPrice > 0 && <PriceSummary totalPrice={totalPrice} isWideScreen={isWideScreen} />}
            <ActionButtons
              isWideScreen={isWideScreen}
              loading={examinationStore.isBusy}
              onPressSchedule={handleOnBook}
              onPressSkip={goBack}
            />
          </View>
        </>
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({
  wide: { ...wideColumn, flexDirection: "row", gap: spacing.l },
  doctor: { paddingRight: spacing.l, borderRightWidth: 1, borderRightColor: color.dim },
  timeline: { flex: 2 },
  end: { gap: spacing.s },
  column: { flex: 1 },
});
