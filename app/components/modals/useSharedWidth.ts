import { useWindowDimensions, type ViewStyle } from "react-native";

const LEAST_WIDTH = 110;

/** For buttons side by side. Two long labels wrap into two lines of buttons rather than into one word a line. */
export const useSharedWidth = (): ViewStyle => {
  const { fontScale } = useWindowDimensions();
  return { flexGrow: 1, flexShrink: 1, flexBasis: LEAST_WIDTH * fontScale };
};
