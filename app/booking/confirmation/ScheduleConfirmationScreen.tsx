import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ScheduleConfirmationLocalStore } from "app/booking/confirmation/ScheduleConfirmationLocalStore";
import { SchedulePayer } from "app/booking/confirmation/SchedulePayer";
import { ScheduleServiceMethod } from "app/booking/confirmation/ScheduleServiceMethod";
import { useConfirmation } from "app/booking/confirmation/useConfirmation";
import { VisitDoctor } from "app/booking/confirmation/VisitDoctor";
import { VisitRow } from "app/booking/confirmation/VisitRow";
import { Button } from "app/components/buttons/Button";
import { Page } from "app/components/screen/Page";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { TextHint } from "app/components/texts/TextHint";
import { trackEvent } from "app/core/analytics";
import { ConsultationGroupValue, PaymentStatus } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { formatPriceWithCurrency } from "app/core/helpers/formatPriceWithCurrency";
import { Icons } from "app/core/icons/Icons";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** The last step before a visit is booked, or moved to another date. */
export const ScheduleConfirmationScreen = observer(function ScheduleConfirmationScreen(
  screen: ScreenProps<"ScheduleConfirmation">,
) {
  const { accountStore, bookingStore, scheduleStore } = useStores().stores;
  const { currentAccount, currentUser, hasSubAccounts } = accountStore;
  const { booking, payers, service, slot } = screen.route.params;
  const { info, name, serviceGroup } = service;
  const isPaid = booking && bookingStore.latestOf(booking).onlinePayStatus === PaymentStatus.PAID;

  const isByPhone = serviceGroup === ConsultationGroupValue.Call;
  const [local] = useState(() => new ScheduleConfirmationLocalStore(payers, isByPhone, booking?.phoneToContact));
  const { availablePayers, currentPayer, showPrice } = local;
  const isBusy = local.isChecking || scheduleStore.isBooking || bookingStore.isMovingBooking;
  return (
    <Page
      endMatters
      titleTx={booking ? "schedule.changeBookingAppointment" : "schedule.bookRegistration"}
      isSending={isBusy}
    >
      <Heading preset="smallSectionBold" text={name} />
      <VisitDoctor personnel={slot.personnel} />
      <Separator />
      {hasSubAccounts && currentAccount && (
        <VisitRow icon={Icons.USER} labelTx="schedule.patient" value={currentAccount.label} />
      )}
      <VisitRow
        icon={Icons.CALENDAR}
        labelTx="schedule.date"
        value={formatDate(slot.slotStart, "dd.MM.yyyy '('eeee')'")}
      />
      <VisitRow icon={Icons.ALARM} labelTx="schedule.time" value={formatDate(slot.slotStart, "H:mm")} />
      {currentUser && (
        <ScheduleServiceMethod
          serviceGroup={serviceGroup}
          facility={slot.facility}
          phone={local.temporaryPhone || currentUser.phone || ""}
          setTemporaryPhone={local.setTemporaryPhone}
          changePhoneVisibility={local.changePhoneVisibility || local.isPhoneMissing(currentUser)}
          setChangePhoneVisibility={local.setChangePhoneVisibility}
        />
      )}
      {!booking && currentPayer && (
        <SchedulePayer currentPayer={currentPayer} payers={availablePayers} setCurrentPayer={local.setCurrentPayer} />
      )}
      {!booking && showPrice && (
        <VisitRow icon={Icons.WALLET} labelTx="schedule.price" value={formatPriceWithCurrency(currentPayer?.price)} />
      )}
      <View>
        {isPaid && service.price !== 0 && <TextHint title={translate("schedule.changeIsPaidAnew")} />}
        {showPrice && <TextHint title={translate("schedule.bestPackage")} />}
        {Boolean(info) && (
          <TextHint
            title={translate("search.prepare")}
            linkText={translate("search.check")}
            enableBottomSheetModal
            analyticsTrackEvent="schedule_prepare_to_visit"
            bottomModalTitle="search.prepare"
            bottomModalDescription={info}
          />
        )}
        <TextHint iconOnTop title={translate("schedule.cancelIfCantGo")} />
      </View>
      <ConfirmationButtons local={local} isBusy={isBusy} {...screen} />
    </Page>
  );
});

type ConfirmationButtonsProps = ScreenProps<"ScheduleConfirmation"> & {
  local: ScheduleConfirmationLocalStore;
  isBusy: boolean;
};

const ConfirmationButtons = observer(function ConfirmationButtons({
  local,
  isBusy,
  ...screen
}: ConfirmationButtonsProps) {
  const { isGuestAccount } = useStores().stores.authStore;
  const { leaveGuestMode, submit, move } = useConfirmation(screen, local);
  const isMoved = screen.route.params.booking !== undefined;
  const buttonTx = isMoved ? "schedule.confirmChangeBooking" : "schedule.book";

  const confirm = () => {
    if (isGuestAccount) return leaveGuestMode("registration");
    return isMoved ? move() : submit();
  };
  const giveUp = () => {
    if (!isMoved) trackEvent("schedule_abort_booking");
    goBack();
  };
  return (
    <View style={styles.buttons}>
      {isGuestAccount && <Button testID="book" tx="schedule.loginAndBook" onPress={() => leaveGuestMode("signIn")} />}
      <Button
        testID="book"
        tx={isGuestAccount ? "schedule.createAccountAndBook" : buttonTx}
        disabled={isBusy}
        isLoading={isBusy}
        onPress={confirm}
      />
      <Button
        preset="border"
        tx={isMoved ? "schedule.cancelChangeBooking" : "schedule.dontBook"}
        disabled={isBusy}
        style={isBusy && styles.dimmed}
        onPress={giveUp}
      />
    </View>
  );
});

const styles = StyleSheet.create({ buttons: { gap: spacing.xs }, dimmed: { opacity: 0.5 } });
