/*
 * Draws the same set of sample bookings twice, first as a horizontal row and then as titled
 * sections one below another. Each booking is plannedVisit with a few fields replaced, built once
 * at module load. On mount the page also puts a profile with one linked account in authStore, and
 * the person ids in the samples are chosen to match or miss those accounts.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { KitSection } from "app/components/kit/KitSection";
import { inMinutes, plannedVisit } from "app/components/kit/plannedVisit";
import { ListWithArrows } from "app/components/lists/ListWithArrows";
import { ListItemBooking } from "app/components/visits/ListItemBooking";
import type { Booking } from "app/core/entities/booking";
import {
  ArchivalType,
  BookingStatus,
  ChoosenPaymentMethod,
  ConsultationGroupValue,
  Fund,
  PaymentStatus,
} from "app/core/enums";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

const { ARCHIVED, CART } = BookingStatus;

/**
 * Later spreads win, so the changes override plannedVisit, but service is rebuilt last and would
 * replace one given in the changes. Without a group the base group stays; info is undefined unless
 * given.
 */
const change = (changes: Partial<Booking>, group?: Booking["service"]["serviceGroup"], info?: string): Booking => ({
  ...plannedVisit,
  ...changes,
  service: { ...plannedVisit.service, serviceGroup: group ?? plannedVisit.service.serviceGroup, info },
});

const { Call, VideoCall } = ConsultationGroupValue;
/**
 * When this is spread into a state, a different onlinePayStatus has to come after the spread, or
 * NOT_INITIATED would win.
 */
const unpaid = { contract: { id: 0, type: Fund.PRV, name: "Płacę sam" }, onlinePayStatus: PaymentStatus.NOT_INITIATED };
const inCart = { ...unpaid, bookingStatus: CART };
const survey = { url: "https://ankieta.example", buttonName: "Oceń wizytę" };

/**
 * Keys serve as titles and as React keys, so they must be unique. Times count from module load:
 * inMinutes(-50_000) lies almost 35 days back. The survey shown before the visit uses 60_000
 * minutes, well over the 4320 left until the start.
 */
const states: Record<string, Booking> = {
  "W koszyku": change({ ...inCart, person: { id: 2 } }),
  "W koszyku, rezerwacja minęła": change({ ...inCart, isExpired: true }),
  "W koszyku bez końca": change({ ...inCart, autoCancelTime: 0 }),
  "W koszyku, płatność w toku": change({ ...inCart, onlinePayStatus: PaymentStatus.PENDING }),
  "Zaplanowana, z przygotowaniem": change({}, undefined, "Na badanie przyjdź na czczo."),
  "Zaplanowana, dziecka": change({ person: { id: 2 }, startTime: inMinutes(20) }),
  "Przybycie potwierdzone": change({ present: true, startTime: inMinutes(5) }),
  "Przybycie potwierdzone, bez gabinetu": change({ present: true, consultingRoom: undefined }),
  "Przybycie tylko w recepcji": change({ markPresenceBlocked: true }),
  "Płatna w recepcji": change({
    ...unpaid,
    onlinePayStatus: PaymentStatus.UNPAID,
    choosenPaymentMethod: ChoosenPaymentMethod.STATIONARY,
  }),
  "Czeka na bank": change({ ...unpaid, onlinePayStatus: PaymentStatus.VERIFICATION }),
  "Płatność odrzucona": change({ ...unpaid, onlinePayStatus: PaymentStatus.REJECTED }),
  Telekonsultacja: change({}, Call),
  "Wideokonsultacja za chwilę": change({ startTime: inMinutes(5) }, VideoCall),
  "Ankieta przed wizytą": change({ survey: { ...survey, showMinutesBeforeStartTime: 60_000 } }),
  Odbyta: change({
    bookingStatus: ARCHIVED,
    archivalType: ArchivalType.REALIZED,
    startTime: inMinutes(-50_000),
    survey,
  }),
  Nieodbyta: change({ bookingStatus: ARCHIVED, archivalType: ArchivalType.UNREALIZED, startTime: inMinutes(-90_000) }),
  "Konto nieznane": change({ person: { id: 9 } }),
};

/** The card of a visit in all its states, as the list of all accounts shows it. */
export const VisitsKit = () => {
  const { authStore } = useStores().stores;
  // Gives Anna id 1 and the linked Zofia id 2. Bookings with person 1 or 2 therefore have an
  // account, while person 9 matches neither.
  useEffect(() => {
    const [anna, zofia] = ["Anna", "Zofia"].map((firstName, index) => ({
      id: index + 1,
      firstName,
      lastName: "Kowalska",
    }));
    authStore.setProfile({ ...anna, linkedAccounts: [zofia] });
  }, [authStore]);
  return (
    <>
      <KitSection title="W rzędzie">
        <ListWithArrows
          data={Object.entries(states)}
          keyExtractor={([name]) => name}
          renderItem={({ item: [, booking] }) => <ListItemBooking item={booking} vertical={false} />}
        />
      </KitSection>
      <View style={styles.list}>
        {Object.entries(states).map(([name, booking]) => (
          <KitSection key={name} title={name}>
            <ListItemBooking item={booking} />
          </KitSection>
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({ list: { gap: spacing.s, backgroundColor: color.background } });
