import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type MobileAppProps = { openLink: (address: string) => void };

export const MobileApp = ({ openLink }: MobileAppProps) => (
  <View style={styles.block}>
    <Text preset="webSubtitleSmall" tx="web.useMobileApp" />
    <View style={styles.badges}>
      <Icon
        icon={Icons.GOOGLE_PLAY}
        style={styles.badge}
        accessibilityRole="link"
        accessibilityLabel="Google Play"
        onPress={() => openLink(translate("settings.googlePlayStore"))}
      />
      <Icon
        icon={Icons.APP_STORE}
        style={styles.badge}
        accessibilityRole="link"
        accessibilityLabel="App Store"
        onPress={() => openLink(translate("settings.openAppStore"))}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: spacing.xxs },
  badges: { flexDirection: "row", flexWrap: "wrap", gap: spacing.xs },
  badge: { width: 168, height: 50 },
});
