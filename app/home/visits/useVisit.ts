import { reaction } from "mobx";
import { useEffect, useState } from "react";
import type { Booking } from "app/core/entities/booking";
import { useStores } from "app/core/useStores";

/** A visit as it was last heard of, here or elsewhere in the app. */
export const useVisit = (id: number, given?: Booking) => {
  const { bookingStore, detailsStore, modalStore } = useStores().stores;
  const [visit, setVisit] = useState(() => given ?? bookingStore.findBooking((booking) => booking.id === id));
  /** Why there is nothing to show. */
  const [problem, setProblem] = useState<"failed" | "gone">();
  const [isRefreshing, setIsRefreshing] = useState(false);

  useEffect(
    () =>
      reaction(
        () => bookingStore.updatedBooking,
        (updated) => updated?.id === id && setVisit(updated),
      ),
    [bookingStore, id],
  );

  const load = (onFailure?: () => void) => {
    setProblem(undefined);
    const take = (fresh?: Booking) => {
      // The lists behind this screen don't know it yet.
      if (visit && visit.bookingStatus !== fresh?.bookingStatus) bookingStore.refreshUpcoming();
      if (fresh) {
        bookingStore.updateBooking(fresh);
        return;
      }
      setVisit(undefined);
      setProblem("gone");
    };
    const fail = () => {
      setProblem("failed");
      onFailure?.();
    };
    return detailsStore.getBookingDetails(id, take, fail);
  };
  const refresh = async () => {
    setIsRefreshing(true);
    await load(modalStore.openUnknownErrorModal);
    setIsRefreshing(false);
  };
  return { visit, setVisit, problem, load, isRefreshing, refresh };
};
