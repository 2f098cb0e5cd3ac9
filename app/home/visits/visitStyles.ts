import { StyleSheet } from "react-native";
import { pageContent } from "app/components/screen/pageContent";
import { rounding } from "app/core/theme/rounding";

/** Of the pages that each show one visit. */
export const visitStyles = StyleSheet.create({
  content: pageContent,
  strips: { borderRadius: rounding.xs, overflow: "hidden" },
});
