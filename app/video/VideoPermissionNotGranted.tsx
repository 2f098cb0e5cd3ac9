import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { isWeb } from "app/platform/flags";
import { openAppSettings } from "app/platform/permissions";

/** Says why the visit can't begin, and how it still can. A browser lets no page open its settings. */
export const VideoPermissionNotGranted = () => (
  <View style={styles.message}>
    <Icon icon={Icons.WARNING} size={48} containerStyle={styles.icon} />
    <Announcement isAlert preset="regularTighter" tx="video.permissionNotGranted" style={styles.text} />
    <Text
      preset="regularTighter"
      tx={isWeb ? "video.allowInBrowser" : "video.joinAgainAfterSettings"}
      style={styles.text}
    />
    {!isWeb && <Button tx="notification.goToSettings" onPress={openAppSettings} />}
  </View>
);

const styles = StyleSheet.create({
  message: { gap: spacing.l, paddingVertical: spacing.xl },
  icon: { alignSelf: "center" },
  text: { textAlign: "center" },
});
