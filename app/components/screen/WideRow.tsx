import type { ReactNode } from "react";
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from "react-native";
import { wideColumn } from "app/components/screen/pageContent";
import { spacing } from "app/core/theme/spacing";

type WideRowProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** Takes the room of a wide window for what stands side by side, while the rest of the page stays in its column. */
export const WideRow = ({ style, children }: WideRowProps) => {
  const { width } = useWindowDimensions();
  return (
    <View style={[{ alignSelf: "center", width: Math.min(width, Number(wideColumn.maxWidth)) - 2 * spacing.s }, style]}>
      {children}
    </View>
  );
};
