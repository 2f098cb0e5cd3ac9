import { renderHook } from "@testing-library/react-native";
import type { FlatList } from "react-native";
import type { Booking } from "app/core/entities/booking";
import { useNextVisitInView } from "app/home/board/useNextVisitInView";

const STRIDE = 300;
const toVisits = (status: string, ids: number[]) => ids.map((id) => ({ id, bookingStatus: status }) as Booking);
const past = toVisits("Archived", [1, 2, 3]);
const planned = toVisits("Planned", [4, 5]);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the next visit stays in view when past ones join, though Android places them only after it has scrolled", async () => {
  let position = 0;
  let reach = 0;
  const { result, rerender } = await renderHook(
    ({ visits }: { visits: Booking[] }) => useNextVisitInView(visits, STRIDE),
    {
      initialProps: { visits: planned },
    },
  );
  const tell = (x: number) => {
    const nativeEvent = { contentOffset: { x }, layoutMeasurement: { width: 375 } };
    result.current.onScroll({ nativeEvent } as Parameters<typeof result.current.onScroll>[0]);
  };
  result.current.flatListRef.current = {
    scrollToOffset: ({ offset }: { offset: number }) => {
      position = Math.min(offset, reach);
      tell(position);
    },
  } as FlatList<Booking>;
  await jest.advanceTimersByTimeAsync(1000);

  await rerender({ visits: [...past, ...planned] });
  await jest.advanceTimersByTimeAsync(200);
  expect(position).toBe(0);
  reach = 4 * STRIDE;
  await jest.advanceTimersByTimeAsync(1000);
  expect(position).toBe(3 * STRIDE);
});
