import { type GestureResponderHandlers, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { palette } from "app/core/theme/palette";
import { translate } from "app/core/translate";

type SheetHandleProps = {
  dragHandlers: GestureResponderHandlers;
  indicatorStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** Moves the sheet when dragged and closes it when pressed, for those who can't drag. */
export const SheetHandle = ({ dragHandlers, indicatorStyle, onPress }: SheetHandleProps) => (
  <View {...dragHandlers}>
    <Touchable accessibilityLabel={translate("alerts.close")} style={styles.handle} onPress={onPress}>
      <View style={[styles.indicator, indicatorStyle]} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  handle: { alignItems: "center", justifyContent: "center", height: 32 },
  indicator: { width: 40, height: 4, borderRadius: 2, backgroundColor: palette.black },
});
