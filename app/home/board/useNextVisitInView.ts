import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useLayoutEffect, useRef } from "react";
import { type FlatList, type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from "react-native";
import type { Booking } from "app/core/entities/booking";
import { spacing } from "app/core/theme/spacing";
import { isUpcoming } from "app/home/board/getSortedBookings";
import { isAndroid } from "app/platform/flags";

/** In milliseconds: how often, and for how long, Android is told to scroll. */
const AGAIN = 50;
const SETTLING_TIME = 500;

const stop = (timer: { current?: ReturnType<typeof setInterval> }) => {
  clearInterval(timer.current);
  timer.current = undefined;
};

/** Between them lies less than a point, which screens round off. */
const isNear = (one: number, other: number) => Math.abs(one - other) < 1;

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
  const position = useRef(0);
  const settling = useRef<ReturnType<typeof setInterval>>(undefined);
  const last = useRef<{ visits?: string; next: number }>({ next: 0 });
  const next = findNext(bookings);
  const visits = bookings
    .filter(isUpcoming)
    .map(({ id }) => id)
    .join();

  useLayoutEffect(() => {
    const scroll = (animated: boolean) => flatListRef.current?.scrollToOffset({ offset: offset.current, animated });
    const { current: before } = last;
    last.current = { visits, next };
    const isSame = before.visits === visits;
    offset.current = isSame ? offset.current + (next - before.next) * stride : next * stride;
    if (!isAndroid) {
      scroll(!isSame && before.visits !== undefined);
      return;
    }
    // It scrolls before it has placed new visits, and then only as far as the old ones reach.
    if (isNear(offset.current, position.current)) return;
    const end = Date.now() + SETTLING_TIME;
    settling.current = setInterval(() => (Date.now() < end ? scroll(false) : stop(settling)), AGAIN);
    scroll(false);
    return () => stop(settling);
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
    if (nativeEvent.layoutMeasurement.width === 0) return;
    position.current = nativeEvent.contentOffset.x;
    if (isNear(offset.current, position.current)) stop(settling);
    if (settling.current === undefined) offset.current = position.current;
  };
  // Without this much room behind it, the last visit couldn't stand where the first one does.
  const paddingRight = Math.max(spacing.s, width - spacing.s - (bookings.length - next) * stride);
  return {
    flatListRef,
    onScroll,
    onScrollBeginDrag: () => stop(settling),
    // The others are drawn a moment later, but what is in view must not go with those that join before it.
    initialNumToRender: next + 2,
    flatListStyle: { paddingLeft: spacing.s, paddingRight },
  };
};
