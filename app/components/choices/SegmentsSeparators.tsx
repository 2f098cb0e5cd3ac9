import { StyleSheet, useColorScheme, View } from "react-native";

type SegmentsSeparatorsProps = { values: number; selectedIndex?: number | null };

/** Thin lines between the tabs, apart from those beside the highlight. */
export const SegmentsSeparators = ({ values, selectedIndex }: SegmentsSeparatorsProps) => {
  const backgroundColor = useColorScheme() === "dark" ? "#3F3F42" : "#D1D1D4";
  return (
    <View style={styles.row}>
      {Array.from({ length: Math.max(values - 1, 0) }, (_, index) => {
        const isBesideHighlight = selectedIndex === index || selectedIndex === index + 1;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place only
          <View key={index} style={[styles.line, { backgroundColor }, isBesideHighlight && styles.hidden]} />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
  },
  line: { width: 1, height: "50%" },
  hidden: { backgroundColor: "transparent" },
});
