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
  /** Rows of up to three, as many as there is room for the labels, in place of one row with a sliding highlight. */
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

/** Small phones have smaller texts, but nobody finds the way by a label that is hard to read. */
const LABEL_SIZE = Math.max(fontSize.small, 13);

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
      fontStyle={{ color: color.black, fontSize: LABEL_SIZE, ...fontStyle }}
      activeFontStyle={{ color: color.textWhite, fontSize: LABEL_SIZE, ...activeFontStyle }}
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
        {values.map((value, index) => {
          const highlight = selectedIndex === index && [{ backgroundColor: highlightColor }, SHADOW_LIGHT];
          return renderTab(value, index, [styles.gridTab, highlight, tabStyle]);
        })}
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
      {values.map((value, index) => renderTab(value, index, [styles.rowTab, tabStyle]))}
    </View>
  );
};

const styles = StyleSheet.create({
  control: { borderRadius: 9, overflow: "hidden" },
  disabled: { opacity: 0.4 },
  /** Grows with labels that need a second line. */
  row: { flexDirection: "row", minHeight: 46 },
  rowTab: { flex: 1 },
  grid: { flexDirection: "row", flexWrap: "wrap", padding: 1 },
  gridTab: { flexGrow: 1, minWidth: "26%", minHeight: 42, margin: 1, borderRadius: 7 },
});
