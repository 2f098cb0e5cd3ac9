import { Animated, StyleSheet, View } from "react-native";
import { useAnimatedFlag } from "app/components/screen/useAnimatedFlag";
import { Text } from "app/components/texts/Text";
import { palette } from "app/core/theme/palette";

type FloatingLabelProps = {
  text: string;
  isFloating: boolean;
  fieldHeight: number;
  color: string;
  /** What the icons at the field's end take up. */
  endInset: number;
  /** Of the words in the empty field. */
  onHeight: (height: number) => void;
};

const DURATION = 150;
const FLOATING_SCALE = 0.8;
const SIDE = 14;

/** The name of an outlined field: it stands in the empty field and moves onto the outline to make room for a value. */
export const FloatingLabel = ({ text, isFloating, fieldHeight, color, endInset, onHeight }: FloatingLabelProps) => {
  const position = useAnimatedFlag(isFloating, { duration: DURATION });
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [0, 1 - fieldHeight / 2] });
  const scale = position.interpolate({ inputRange: [0, 1], outputRange: [1, FLOATING_SCALE] });
  return (
    <Animated.View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[
        styles.label,
        isFloating ? styles.floating : { right: Math.max(endInset, SIDE) },
        { height: fieldHeight, transform: [{ translateY }, { scale }] },
      ]}
    >
      <View style={styles.words}>
        <View style={styles.gap} />
        <Text
          numberOfLines={isFloating ? 1 : 2}
          adjustsFontSizeToFit
          style={[styles.text, { color }]}
          onLayout={({ nativeEvent }) => isFloating || onHeight(nativeEvent.layout.height)}
        >
          {text}
        </Text>
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  label: {
    position: "absolute",
    top: 0,
    left: SIDE,
    justifyContent: "center",
    alignItems: "flex-start",
    transformOrigin: "left center",
    pointerEvents: "none",
  },
  /** Nearly the field's whole width once it is scaled down. */
  floating: { width: "112%" },
  words: { maxWidth: "100%", justifyContent: "center" },
  /** Interrupts the outline behind the words, and nothing else, so that the label suits any background. */
  gap: { position: "absolute", left: -4, right: -4, height: 4, backgroundColor: palette.white },
  text: { fontSize: 16, lineHeight: 20 },
});
