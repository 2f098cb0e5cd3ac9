import { StyleSheet } from "react-native";
import { RecordOwner } from "app/components/records/RecordOwner";
import { BookingRequests } from "app/components/visits/BookingRequests";
import type { Booking } from "app/core/entities/booking";
import { rounding } from "app/core/theme/rounding";
import { JoinVideoCall } from "app/home/visits/JoinVideoCall";

/** Whose visit a page shows, and what the visit asks of them now. */
export const VisitHead = ({ booking }: { booking: Booking }) => (
  <>
    <RecordOwner accountId={booking.person.id} />
    <BookingRequests booking={booking} style={styles.strips} />
    <JoinVideoCall booking={booking} />
  </>
);

const styles = StyleSheet.create({ strips: { borderRadius: rounding.xs, overflow: "hidden" } });
