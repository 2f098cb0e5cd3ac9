import { useSafeAreaInsets } from "react-native-safe-area-context";

export type SafeAreaEdge = "top" | "bottom" | "left" | "right" | "start" | "end";

const sides = {
  top: { suffix: "Top", inset: "top" },
  bottom: { suffix: "Bottom", inset: "bottom" },
  left: { suffix: "Start", inset: "left" },
  start: { suffix: "Start", inset: "left" },
  right: { suffix: "End", inset: "right" },
  end: { suffix: "End", inset: "right" },
} as const;

type Suffix = (typeof sides)[SafeAreaEdge]["suffix"];
type InsetsStyle<Property extends string> = { [Name in `${Property}${Suffix}`]?: number };

/** The device's notch, status bar and navigation bar as a padding or margin for the given edges. */
export const useSafeAreaInsetsStyle = <Property extends "padding" | "margin" = "padding">(
  edges: readonly SafeAreaEdge[] = [],
  property = "padding" as Property,
): InsetsStyle<Property> => {
  const insets = useSafeAreaInsets();
  return Object.fromEntries(
    edges.map((edge) => [`${property}${sides[edge].suffix}`, insets[sides[edge].inset]]),
  ) as InsetsStyle<Property>;
};
