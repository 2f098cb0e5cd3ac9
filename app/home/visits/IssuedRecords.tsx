import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { GuardedRow } from "app/components/lists/GuardedRow";
import { ListItemPrescription } from "app/components/records/ListItemPrescription";
import { ListItemReferral } from "app/components/records/ListItemReferral";
import { Heading } from "app/components/texts/Heading";
import type { PrescriptionRecord } from "app/core/entities/prescription";
import type { ExternalReferralRecord } from "app/core/entities/referral";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { useLoadedValue } from "app/core/useLoadedValue";
import { useStores } from "app/core/useStores";

/** The prescriptions and e-referrals that were issued at a visit; many bring none. */
export const IssuedRecords = observer(function IssuedRecords({ bookingId }: { bookingId: number }) {
  const { prescriptionStore, referralStore } = useStores().stores;
  const prescriptions = useLoadedValue<PrescriptionRecord[]>([], () =>
    prescriptionStore.fetchPrescriptionForBooking(bookingId),
  );
  const referrals = useLoadedValue<ExternalReferralRecord[]>([], () =>
    referralStore.fetchReferralForBooking(bookingId),
  );

  const failed = [prescriptions, referrals].filter(({ state }) => state === "failed");
  return (
    <>
      {prescriptions.value.length > 0 && (
        <Section titleTx="prescription.prescriptions">
          {prescriptions.value.map((item, index) => (
            <GuardedRow key={item.id} row={{ item, index }} renderItem={renderPrescription} />
          ))}
        </Section>
      )}
      {referrals.value.length > 0 && (
        <Section titleTx="referrals.referrals">
          {referrals.value.map((item, index) => (
            <GuardedRow key={item.id} row={{ item, index }} renderItem={renderReferral} />
          ))}
        </Section>
      )}
      {failed.length > 0 && (
        <FailedLoad tx="bookings.issuedRecordsFailed" onRetry={() => failed.map((records) => records.load())} />
      )}
    </>
  );
});

const reorder = (prescription: PrescriptionRecord) => navigate("PrescriptionReorder", { prescription });

const renderPrescription = ({ item }: { item: PrescriptionRecord }) => (
  <ListItemPrescription isBookingScreen item={item} navigateToReorderScreen={reorder} />
);

const renderReferral = ({ item }: { item: ExternalReferralRecord }) => <ListItemReferral isBookingScreen item={item} />;

const Section = ({ titleTx, children }: { titleTx: TxKey; children: ReactNode }) => (
  <View style={styles.section}>
    <Heading preset="sectionBold" tx={titleTx} />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: spacing.s } });
