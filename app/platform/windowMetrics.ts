/** The window and its insets as they are at start, so that the first frame is drawn in its place. */
export { initialWindowMetrics } from "react-native-safe-area-context";
