import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { isAndroid } from "app/platform/flags";
import { OwnVideo } from "app/platform/videoRoom";

const HEIGHT = 164;
/** Of the window's height. On small phones the picture would lie on the doctor's face. */
const LARGEST_SHARE = 0.21;

/** What the doctor sees of the patient. */
export const OwnPicture = ({ isEnabled }: { isEnabled: boolean }) => {
  const { height } = useWindowDimensions();
  // Android's view of the own camera has to stay.
  if (!isEnabled && !isAndroid) return null;
  return (
    <View accessibilityIgnoresInvertColors style={[styles.frame, { height: Math.min(HEIGHT, height * LARGEST_SHARE) }]}>
      <OwnVideo isEnabled={isEnabled} style={styles.picture} />
      {!isEnabled && (
        <View style={styles.off}>
          <Icon icon={Icons.WEBCAM_VIDEOCONSULTATION_OFF} size={40} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    aspectRatio: 132 / HEIGHT,
    alignSelf: "flex-end",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: palette.white,
    borderRadius: rounding.xxs,
    backgroundColor: color.darkBackground,
  },
  picture: { width: "100%", height: "100%" },
  off: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: color.darkBackground,
  },
});
