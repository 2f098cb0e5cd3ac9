import type { ComponentProps } from "react";
import { type LayoutChangeEvent, View } from "react-native";

type ListCellProps = Pick<ComponentProps<typeof View>, "children" | "onLayout" | "style">;

/**
 * A browser measures a sticky row within the box that makes it stick, where it is always at the top. A list that takes
 * this for its place draws everything up to the next row at once, so it gets the place where the row before it ends.
 */
export const ListCell = ({ onLayout, ...cell }: ListCellProps) => {
  const tellPlace = (event: LayoutChangeEvent) => {
    const { layout, target } = event.nativeEvent as LayoutChangeEvent["nativeEvent"] & { target: unknown };
    const box = (target as HTMLElement).parentElement;
    const before = box?.previousElementSibling as HTMLElement | null;
    const isSticky = box && getComputedStyle(box).position === "sticky";
    const y = before && isSticky ? before.offsetTop + before.offsetHeight : layout.y;
    onLayout?.({ ...event, nativeEvent: { ...event.nativeEvent, layout: { ...layout, y } } });
  };
  return <View {...cell} onLayout={tellPlace} />;
};
