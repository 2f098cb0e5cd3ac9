import { StyleSheet } from "react-native";
import { InfolineNumber } from "app/components/texts/InfolineNumber";
import { Text } from "app/components/texts/Text";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";

/** The ways on for somebody whose e-mail and password were not accepted. */
export const LoginHelp = ({ onNationalLogin }: { onNationalLogin: () => void }) => (
  <Text preset="error" accessibilityLiveRegion="polite" style={styles.help}>
    <Text preset="error" tx="error.login.invalidCredentialsMessage" />
    <Text preset="error" tx="error.login.trustedProfileOption" style={styles.link} onPress={onNationalLogin} />
    <Text preset="error" tx="error.login.additionalLoginMethods" />
    <Text
      preset="error"
      tx="error.login.forgotPasswordOption"
      style={styles.link}
      onPress={() => navigate("EnterEmail")}
    />
    <Text preset="error" tx="error.login.contactSupportMessage" />
    <InfolineNumber preset="error" style={styles.link} />
  </Text>
);

const styles = StyleSheet.create({
  help: { marginBottom: spacing.s, lineHeight: 22 },
  link: { textDecorationLine: "underline", lineHeight: 22 },
});
