import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useColorScheme,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";
import { typography } from "app/core/theme/typography";
import { keepWordsWhole } from "app/platform/wholeWords";

/** What a tab shows, and by what its caller knows it. */
export type SegmentValue<Value = unknown> = { label: string; value: Value };

export type Appearance = "light" | "dark";

type SegmentedControlTabProps = {
  value: SegmentValue;
  selected: boolean;
  enabled: boolean;
  onSelect: () => void;
  tintColor?: string;
  appearance?: Appearance;
  fontStyle?: TextStyle;
  activeFontStyle?: TextStyle;
  tabStyle?: StyleProp<ViewStyle>;
  accessibilityHint?: string;
};

export const SegmentedControlTab = ({
  value,
  selected,
  enabled,
  onSelect,
  tintColor,
  appearance,
  fontStyle,
  activeFontStyle,
  tabStyle,
  accessibilityHint,
}: SegmentedControlTabProps) => {
  const { fontScale } = useWindowDimensions();
  const systemAppearance = useColorScheme();
  const plainColor = (appearance ?? systemAppearance) === "dark" ? "#FFF" : "#000";
  const color = tintColor ? "white" : plainColor;
  return (
    <Touchable
      accessibilityHint={accessibilityHint}
      accessibilityState={{ selected }}
      // Browsers call a chosen button a pressed one.
      {...{ "aria-pressed": selected }}
      disabled={!enabled}
      style={[styles.tab, tabStyle]}
      onPress={onSelect}
    >
      <View style={styles.content}>
        <Text
          // Enlarged letters shrink as far as it takes to keep words whole.
          adjustsFontSizeToFit={fontScale > 1}
          numberOfLines={fontScale > 1 ? value.label.split(" ").length : undefined}
          style={[styles.label, { color }, fontStyle, selected && [styles.active, activeFontStyle]]}
          text={value.label}
          onLayout={keepWordsWhole}
        />
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  tab: { borderRadius: 5 },
  content: { flex: 1, alignItems: "center", justifyContent: "center", margin: 2, borderRadius: 5 },
  label: { maxWidth: "100%", textAlign: "center", lineHeight: 18 },
  active: { fontFamily: typography.bold },
});
