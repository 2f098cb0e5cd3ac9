import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable, type TouchableProps } from "app/components/buttons/Touchable";
import { pressedHeadingRole } from "app/platform/headingRole";

type PressedHeadingProps = TouchableProps & { level: number; containerStyle?: StyleProp<ViewStyle> };

/** A heading that leads somewhere. */
export const PressedHeading = ({ level, containerStyle, ...touchable }: PressedHeadingProps) => (
  <View accessibilityRole="header" aria-level={level} style={containerStyle}>
    <Touchable accessibilityRole={pressedHeadingRole} {...touchable} />
  </View>
);
