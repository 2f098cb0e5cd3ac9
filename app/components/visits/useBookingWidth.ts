import { useWindowDimensions } from "react-native";
import { spacing } from "app/core/theme/spacing";

const WIDTH = 272;

/** Of a visit's card in a row of them. Large letters need more of the window. */
export const useBookingWidth = () => {
  const { width, fontScale } = useWindowDimensions();
  return Math.max(WIDTH, Math.min(WIDTH * fontScale, width - 2 * spacing.s));
};
