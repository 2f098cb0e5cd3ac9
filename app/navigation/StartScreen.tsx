import { StyleSheet } from "react-native";
import { Icon } from "app/components/Icon";
import { Screen } from "app/components/Screen";
import { Text } from "app/components/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";

export const StartScreen = () => (
  <Screen preset="fixed" style={styles.content}>
    <Icon icon={Icons.LOGO} style={styles.logo} />
    <Text preset="header" tx="auth.whyZel" />
  </Screen>
);

const styles = StyleSheet.create({
  content: { alignItems: "center", justifyContent: "center", padding: spacing.xl, gap: spacing.xl },
  logo: { width: 211, height: 77 },
});
