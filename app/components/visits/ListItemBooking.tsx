import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { TapArea } from "app/components/buttons/TapArea";
import { Touchable } from "app/components/buttons/Touchable";
import { Separator } from "app/components/screen/Separator";
import type { BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import { DescriptionSheet } from "app/components/sheets/DescriptionSheet";
import { NamedCard } from "app/components/texts/NamedCard";
import { Text } from "app/components/texts/Text";
import { BookingArchivedNotRealized } from "app/components/visits/BookingArchivedNotRealized";
import { BookingArchivedStatus } from "app/components/visits/BookingArchivedStatus";
import { BookingCartStatus } from "app/components/visits/BookingCartStatus";
import { BookingCurrentUserHeader } from "app/components/visits/BookingCurrentUserHeader";
import { BookingDoctorAndButtons } from "app/components/visits/BookingDoctorAndButtons";
import { BookingHowToPrepare } from "app/components/visits/BookingHowToPrepare";
import { BookingPlannedStatus } from "app/components/visits/BookingPlannedStatus";
import { BookingRequests } from "app/components/visits/BookingRequests";
import { ButtonExpandableBooking } from "app/components/visits/ButtonExpandableBooking";
import { DateBooking } from "app/components/visits/DateBooking";
import { getBottomButtonContent } from "app/components/visits/getBottomButtonContent";
import { ListItemBookingLocalStore } from "app/components/visits/ListItemBookingLocalStore";
import { useBookingPresses } from "app/components/visits/useBookingPresses";
import { useBookingWidth } from "app/components/visits/useBookingWidth";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import { useNamedOwner } from "app/components/visits/useNamedOwner";
import type { Booking } from "app/core/entities/booking";
import { ArchivalType, BookingStatus } from "app/core/enums";
import { isPaidOrFree, shouldShowJoinToVideoCallButton } from "app/core/helpers/bookingStatus";
import { getVisitName } from "app/core/helpers/getVisitName";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";
import { isWeb } from "app/platform/flags";

export type BookingCardActions = {
  onPressCancelBookingIcon?: (booking: Booking) => void;
  onPressChangeBookingIcon?: (booking: Booking) => void;
  /** The patient has read that nobody has paid in time. */
  onPressRemoveOutdatedBooking?: (id: number) => void;
};

type ListItemBookingProps = BookingCardActions & {
  item: Booking;
  /** As wide as its list; else it stands in a row of cards. */
  vertical?: boolean;
};

/** A visit with all that can be done with it now. */
export const ListItemBooking = observer(function ListItemBooking({
  item,
  vertical = true,
  ...actions
}: ListItemBookingProps) {
  useEveryMinute();
  const [local] = useState(() => new ListItemBookingLocalStore());
  const preparation = useRef<BottomSheetModalHandle>(null);
  const press = useBookingPresses(item, preparation, actions);

  const width = useBookingWidth();
  const { archivalType, bookingStatus, personnel, service, startTime } = item;
  const isCart = bookingStatus === BookingStatus.CART;
  const visitName = getVisitName(item, useNamedOwner(item.person.id, isCart)?.name);
  const isPlanned = bookingStatus === BookingStatus.PLANNED;
  const isArchived = bookingStatus === BookingStatus.ARCHIVED;
  const hasPreparation = !isArchived && !item.isExpired && Boolean(service.info);
  return (
    <>
      <TapArea style={[styles.card, !vertical && [styles.inRow, { width }]]} onPress={press.onPressCard}>
        <View style={[styles.content, isArchived && !vertical && styles.grey]}>
          <NamedCard name={visitName}>
            <BookingCurrentUserHeader accountId={item.person.id} isShared={isCart} />
            {isCart && <BookingCartStatus booking={item} {...press} />}
            {isArchived && archivalType === ArchivalType.UNREALIZED && <BookingArchivedNotRealized booking={item} />}
            <BookingRequests booking={item} />
            {(!isCart || item.autoCancelTime === 0) && (
              <BookingDoctorAndButtons isArchived={isArchived} vertical={vertical} {...press} />
            )}
            <View style={styles.body}>
              {isPlanned && <BookingPlannedStatus booking={item} />}
              {isArchived && <BookingArchivedStatus booking={item} />}
              <Touchable style={styles.visit} onPress={press.onPressCard}>
                <Text preset="regularBoldTighter" text={service.name} />
                <Text preset="smallTighter" text={personnel.title} />
                <Separator />
                <DateBooking date={startTime} isEnded={isArchived} />
              </Touchable>
              {hasPreparation && <BookingHowToPrepare onPressHowToPrepare={press.onPressHowToPrepare} />}
              <ButtonExpandableBooking
                booking={item}
                bottomButtonContent={getBottomButtonContent(item)}
                isArchived={isArchived}
                vertical={vertical}
                isOpened={local.bottomButtonOpened}
                toggleIcon={local.toggleIcon}
                toggleBottomButton={local.toggleBottomButton}
                {...press}
              />
              {isPaidOrFree(item) && shouldShowJoinToVideoCallButton(item) && (
                <Button preset="bookingSandy" tx="bookings.joinTheVideoCall" onPress={press.onPressJoin} />
              )}
            </View>
          </NamedCard>
        </View>
      </TapArea>
      {hasPreparation && !isWeb && (
        <DescriptionSheet ref={preparation} titleTx="bookings.prepareForYourVisit" description={service.info} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  card: whiteCard,
  // As high as the highest one in the row.
  inRow: { marginRight: spacing.s },
  // Apart from the card, whose shadow it would cut off.
  content: { flexGrow: 1, borderRadius: 12, overflow: "hidden", backgroundColor: palette.lightPink },
  grey: { backgroundColor: palette.lighterGrey3 },
  body: { gap: spacing.xxs, padding: spacing.s, paddingTop: spacing.xs },
  visit: { gap: spacing.xxs },
});
