import { reaction } from "mobx";
import { useEffect, useEffectEvent, useState } from "react";
import { bookingsApi } from "app/api/bookingsApi";
import type { Booking } from "app/core/entities/booking";
import { hasReservationTimeEnded, isCalledOff, isWaitingInCart } from "app/core/helpers/bookingStatus";
import { LatestCall } from "app/core/LatestCall";
import { useStores } from "app/core/useStores";

/**
 * A visit as it was last heard of, here or elsewhere in the app. It is asked for at once, as lists grow old. Where a visit
 * to come is given, it is gone once it is called off, though its record may be kept.
 */
export const useVisit = (id: number, given?: Booking) => {
  const { bookingStore, modalStore } = useStores().stores;
  const [visit, setVisit] = useState(() => given ?? bookingStore.findBooking((booking) => booking.id === id));
  /** Why there is nothing to show. */
  const [problem, setProblem] = useState<"failed" | "gone">();
  /** The visit, if the backend says that nobody has paid for it in time. */
  const [expired, setExpired] = useState<Booking>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [call] = useState(() => new LatestCall());

  useEffect(
    () =>
      reaction(
        () => bookingStore.updatedBooking,
        (updated) => updated?.id === id && setVisit(updated),
      ),
    [bookingStore, id],
  );

  const take = (found?: Booking) => {
    const fresh = given && found && isCalledOff(found) ? undefined : found;
    // The lists behind this screen don't know it yet.
    if (visit && visit.bookingStatus !== fresh?.bookingStatus) bookingStore.refreshUpcoming();
    if (fresh) {
      bookingStore.updateBooking(fresh);
      return;
    }
    const isExpired = found?.isExpired || (visit && isWaitingInCart(visit) && hasReservationTimeEnded(visit));
    if (visit) setExpired(isExpired ? (found ?? visit) : undefined);
    setVisit(undefined);
    setProblem("gone");
  };
  const load = () => {
    setProblem(undefined);
    return call.run(
      () => bookingsApi.getBookingsById(id),
      ({ data: [fresh] }) => take(fresh),
      () => setProblem("failed"),
    );
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    loadFirst();
  }, []);

  const refresh = async () => {
    setIsRefreshing(true);
    if ((await load()) === "failed") modalStore.openUnknownErrorModal();
    setIsRefreshing(false);
  };
  /** Shows what the backend has just taken over. An answer on its way may not know of it. */
  const follow = (change: Partial<Booking>) => {
    call.reset();
    setVisit((changed) => changed && { ...changed, ...change });
  };
  return { visit, follow, problem, expired, load, isRefreshing, refresh };
};
