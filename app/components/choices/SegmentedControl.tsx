import { useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { type Appearance, SegmentedControlTab, type SegmentValue } from "app/components/choices/SegmentedControlTab";
import { SegmentsHighlight } from "app/components/choices/SegmentsHighlight";
import { SegmentsSeparators } from "app/components/choices/SegmentsSeparators";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { translate } from "app/core/translate";

type SegmentChange<Value> = {
  nativeEvent: { value: SegmentValue<Value>; selectedSegmentIndex: number };
};

type SegmentedControlProps<Value> = {
  values: readonly SegmentValue<Value>[];
  /** Kept by the caller; nothing is selected without it. */
  selectedIndex?: number | null;
  onChange?: (event: SegmentChange<Value>) => void;
  onValueChange?: (value: SegmentValue<Value>) => void;
  enabled?: boolean;
  /** Rows of three in place of one row with a sliding highlight. */
  gridMode?: boolean;
  tintColor?: string;
  backgroundColor?: string;
  appearance?: Appearance;
  fontStyle?: TextStyle;
  activeFontStyle?: TextStyle;
  tabStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityHintSeperator?: string;
  testID?: string;
};

const ROW_LENGTH = 3;

const toRows = <Item,>(items: readonly Item[]) =>
  Array.from({ length: Math.ceil(items.length / ROW_LENGTH) }, (_, row) =>
    items.slice(row * ROW_LENGTH, (row + 1) * ROW_LENGTH),
  );

/** Tabs of which one is chosen. */
export const SegmentedControl = <Value,>({
  values,
  selectedIndex,
  onChange,
  onValueChange,
  enabled = true,
  gridMode = false,
  tintColor = color.primary,
  backgroundColor,
  appearance = "light",
  fontStyle,
  activeFontStyle,
  tabStyle,
  style,
  accessibilityHintSeperator = translate("fields.outOf"),
  testID,
}: SegmentedControlProps<Value>) => {
  const [width, setWidth] = useState(0);
  const isDark = appearance === "dark";
  const highlightColor = tintColor || (isDark ? "#636366" : "white");
  const block = [
    styles.control,
    { backgroundColor: backgroundColor ?? (isDark ? "#1C1C1F" : "#EEEEF0") },
    !enabled && styles.disabled,
  ];

  const renderTab = (value: SegmentValue<Value>, index: number, ownTabStyle: StyleProp<ViewStyle>) => (
    <SegmentedControlTab
      key={index}
      value={value}
      selected={selectedIndex === index}
      enabled={enabled}
      tintColor={tintColor}
      appearance={appearance}
      fontStyle={{ color: color.black, fontSize: fontSize.small, ...fontStyle }}
      activeFontStyle={{ color: color.textWhite, fontSize: fontSize.small, ...activeFontStyle }}
      tabStyle={ownTabStyle}
      accessibilityHint={`${index + 1} ${accessibilityHintSeperator} ${values.length}`}
      onSelect={() => {
        onChange?.({ nativeEvent: { value, selectedSegmentIndex: index } });
        onValueChange?.(value);
      }}
    />
  );

  if (gridMode) {
    return (
      <View testID={testID} style={[block, styles.grid, style]}>
        {toRows(values).map((row, rowIndex) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its place only
          <View key={rowIndex} style={styles.gridRow}>
            {row.map((value, column) => {
              const index = rowIndex * ROW_LENGTH + column;
              const highlight = selectedIndex === index && [{ backgroundColor: highlightColor }, SHADOW_LIGHT];
              return renderTab(value, index, [styles.gridTab, highlight, tabStyle]);
            })}
          </View>
        ))}
      </View>
    );
  }

  return (
    <View
      testID={testID}
      style={[block, styles.row, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <SegmentsHighlight
        segmentWidth={values.length ? width / values.length : 0}
        selectedIndex={selectedIndex}
        color={highlightColor}
      />
      {!backgroundColor && !tintColor && <SegmentsSeparators values={values.length} selectedIndex={selectedIndex} />}
      {values.map((value, index) => renderTab(value, index, tabStyle))}
    </View>
  );
};

const styles = StyleSheet.create({
  control: { borderRadius: 9, overflow: "hidden" },
  disabled: { opacity: 0.4 },
  /** Grows with labels that need a second line. */
  row: { flexDirection: "row", minHeight: 46 },
  grid: { padding: 4 },
  gridRow: { flexDirection: "row", marginBottom: 4 },
  gridTab: { minHeight: 40, marginHorizontal: 2, borderRadius: 7 },
});
