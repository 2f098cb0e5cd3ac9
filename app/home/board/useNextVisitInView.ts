import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useLayoutEffect, useRef } from "react";
import { type FlatList, type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from "react-native";
import type { Booking } from "app/core/entities/booking";
import { spacing } from "app/core/theme/spacing";
import { isUpcoming } from "app/home/board/getSortedBookings";

/** A visit that still has to be paid counts too: its reservation ends soon. */
const findNext = (bookings: Booking[]) => {
  const next = bookings.findIndex(isUpcoming);
  return next === -1 ? bookings.length - 1 : next;
};

/**
 * Keeps a row of visits at the next one, until the patient scrolls it: it moves there again only when there are other
 * visits to come. Past ones join or leave in front of what is seen without moving it.
 */
export const useNextVisitInView = (bookings: Booking[], stride: number) => {
  const { width } = useWindowDimensions();
  const flatListRef = useRef<FlatList<Booking>>(null);
  const offset = useRef(0);
  const last = useRef<{ visits?: string; next: number }>({ next: 0 });
  const next = findNext(bookings);
  const visits = bookings
    .filter(isUpcoming)
    .map(({ id }) => id)
    .join();

  useLayoutEffect(() => {
    const { current: before } = last;
    last.current = { visits, next };
    const isSame = before.visits === visits;
    offset.current = isSame ? offset.current + (next - before.next) * stride : next * stride;
    flatListRef.current?.scrollToOffset({ offset: offset.current, animated: !isSame && before.visits !== undefined });
  }, [visits, next, stride]);

  // What another screen covers doesn't scroll in a browser.
  const navigation = useContext(NavigationContext);
  useEffect(
    () =>
      navigation?.addListener("focus", () =>
        flatListRef.current?.scrollToOffset({ offset: offset.current, animated: false }),
      ),
    [navigation],
  );

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A row that is covered by then stands at its start.
    if (nativeEvent.layoutMeasurement.width > 0) offset.current = nativeEvent.contentOffset.x;
  };
  // Without this much room behind it, the last visit couldn't stand where the first one does.
  const paddingRight = Math.max(spacing.s, width - spacing.s - (bookings.length - next) * stride);
  return {
    flatListRef,
    onScroll,
    // The others are drawn a moment later, but what is in view must not go with those that join before it.
    initialNumToRender: next + 2,
    flatListStyle: { paddingLeft: spacing.s, paddingRight },
  };
};
