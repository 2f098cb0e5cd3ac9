import { StyleSheet, View } from "react-native";
import { usePressOnce } from "app/components/buttons/usePressOnce";

const claimTouch = () => true;

/** What lies behind a dialog. It takes every touch that the dialog leaves, so that none reaches the app. */
export const Backdrop = ({ color, onPress }: { color?: string; onPress?: () => void }) => {
  const { press } = usePressOnce(onPress);
  return (
    <View
      testID="backdrop"
      style={[StyleSheet.absoluteFill, { backgroundColor: color }]}
      onStartShouldSetResponder={claimTouch}
      onResponderRelease={press}
    />
  );
};
