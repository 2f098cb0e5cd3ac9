import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ParticipantVideo } from "app/platform/videoRoom";
import type { ParticipantVideoProps } from "app/platform/videoRoomTypes";

type VideoParticipantProps = Pick<ParticipantVideoProps, "trackIdentifier"> & { style?: StyleProp<ViewStyle> };

export const VideoParticipant = ({ trackIdentifier, style }: VideoParticipantProps) => (
  <View accessibilityIgnoresInvertColors collapsable={false} style={[styles.share, style]}>
    <ParticipantVideo trackIdentifier={trackIdentifier} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  share: { flex: 1 },
  picture: { width: "100%", height: "100%" },
});
