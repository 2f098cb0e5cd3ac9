import type { ReactNode } from "react";
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from "react-native";

const GAP = 3;
const LINE_HEIGHT = 19;

/** The line under a field. Its place is kept while it is empty, so nothing moves when a message comes or goes. */
export const FieldMessage = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => {
  const { fontScale } = useWindowDimensions();
  return (
    <View aria-live="polite" style={[{ minHeight: GAP + LINE_HEIGHT * fontScale, paddingTop: GAP }, style]}>
      {children}
    </View>
  );
};
