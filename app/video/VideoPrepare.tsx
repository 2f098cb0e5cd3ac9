import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { VideoPreparations } from "app/components/visits/VideoPreparations";
import { consoleDev } from "app/core/helpers/consoleDev";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { requestStoragePermissions } from "app/platform/permissions";

/** What to have ready, and the way to the doctor. */
export const VideoPrepare = ({ startVideoCall }: { startVideoCall: () => unknown }) => {
  const start = async () => {
    // For files of the chat. The visit takes place without them, too.
    await requestStoragePermissions().catch((error) => consoleDev("Storage permissions", error));
    await startVideoCall();
  };
  return (
    <>
      <Icon icon={Icons.MEDICAL_ASSISTANCE_AFTER} style={styles.picture} />
      <View style={styles.list}>
        <VideoPreparations titlePreset="smallSectionBold" preset="regularTighter" />
      </View>
      <Button tx="video.start" onPress={start} />
    </>
  );
};

const styles = StyleSheet.create({
  picture: { width: 275, maxWidth: "100%", height: 180, alignSelf: "center" },
  list: { gap: spacing.xs, marginBottom: spacing.xxs },
});
