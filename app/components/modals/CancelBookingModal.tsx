import { observer } from "mobx-react-lite";
import { useId } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { MoreBelow } from "app/components/lists/MoreBelow";
import { Icon } from "app/components/media/Icon";
import { ModalCard } from "app/components/modals/ModalCard";
import { ModalCloseButton } from "app/components/modals/ModalCloseButton";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { Booking } from "app/core/entities/booking";
import { describeVisit } from "app/core/helpers/describeVisit";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** Asks once more before a visit is cancelled, and tells what becomes of the payment. */
export const CancelBookingModal = observer(function CancelBookingModal() {
  const { modalStore, appStore } = useStores().stores;
  const { cancelBookingModal, isVisibleCancelBookingModal, setVisibleCancelBookingModal } = modalStore;
  const { bookingModalLoading } = appStore;
  const detailsId = useId();
  if (!cancelBookingModal) return null;

  const { booking, isPaid, isTooLateForRefund, isBookingServiceFree, hintText, onPressYes } = cancelBookingModal;
  const hasCost = isPaid && !isBookingServiceFree;
  const title = translate(
    hasCost && isTooLateForRefund ? "bookings.areYouSureToCancelNoRefund" : "bookings.areYouSureToCancel",
  );
  const hide = () => setVisibleCancelBookingModal(false);
  return (
    <ModalCard visible={isVisibleCancelBookingModal} label={title} describedBy={detailsId} onRequestClose={hide}>
      <ModalCloseButton size={14} onPress={hide} />
      <MoreBelow>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <Heading level={1} preset="big" text={title} />
          <View id={detailsId} style={styles.details}>
            <WhichVisit booking={booking} />
            {hintText && (
              <View style={styles.hint}>
                <Icon icon={Icons.INFO} size={20} style={styles.hintIcon} />
                <Text preset="smallTighter" text={hintText} style={styles.hintText} />
              </View>
            )}
            {hasCost && !isTooLateForRefund && (
              <Text preset="description" tx="bookings.refund" style={styles.centred} />
            )}
          </View>
        </ScrollView>
      </MoreBelow>
      <View style={styles.buttons}>
        <Button
          tx="bookings.cancelBooking"
          disabled={bookingModalLoading}
          isLoading={bookingModalLoading}
          loadingColor={color.textWhite}
          style={styles.button}
          onPress={onPressYes}
        />
        <Button
          preset="border"
          tx="bookings.dontCancelBooking"
          disabled={bookingModalLoading}
          style={styles.button}
          onPress={hide}
        />
      </View>
    </ModalCard>
  );
});

/** Cards of several people stand side by side. */
const WhichVisit = observer(function WhichVisit({ booking }: { booking: Booking }) {
  const { findAccount } = useStores().stores.accountStore;
  const owner = findAccount(booking.person.id)?.firstName;
  const visit = describeVisit(booking);
  return <Text preset="regularBoldTighter" text={owner ? `${owner}: ${visit}` : visit} style={styles.centred} />;
});

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { gap: spacing.xs, padding: spacing.s, paddingTop: spacing.xl },
  details: { gap: spacing.xs },
  centred: { textAlign: "center" },
  hint: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.s,
    padding: spacing.s,
    borderRadius: 6,
    backgroundColor: color.hintBackground,
  },
  hintIcon: { tintColor: color.secondary },
  hintText: { flex: 1 },
  buttons: { flexDirection: "row", gap: spacing.xxs, padding: spacing.s, paddingTop: 0 },
  button: { flex: 1, paddingHorizontal: 0 },
});
