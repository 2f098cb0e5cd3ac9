/*
 * Shows what somebody can do after a refused sign-in, as one announcement made of several texts.
 * Two of them are links: one calls the national sign-in handed in by the parent, the other opens
 * EnterEmail itself. The spoken text is built apart from the drawn one, so a line added below is
 * not read from SPOKEN until its key stands there too. The parts are joined with nothing between
 * them, so a space has to come from the translations.
 */
import { StyleSheet } from "react-native";
import { Announcement } from "app/components/texts/Announcement";
import { InfolineNumber } from "app/components/texts/InfolineNumber";
import { Text } from "app/components/texts/Text";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

/** As far as iPhones read it aloud: all the ways but the phone call. */
const SPOKEN = [
  "error.login.invalidCredentialsMessage",
  "error.login.trustedProfileOption",
  "error.login.additionalLoginMethods",
  "error.login.forgotPasswordOption",
] as const;

/** The ways on for somebody whose e-mail and password were not accepted. */
export const LoginHelp = ({ onNationalLogin }: { onNationalLogin: () => void }) => (
  <Announcement preset="error" spoken={SPOKEN.map((tx) => translate(tx)).join("")} style={styles.help}>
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
  </Announcement>
);

/**
 * Text and links carry the same line height, so change the two together.
 */
const styles = StyleSheet.create({
  help: { marginBottom: spacing.s, lineHeight: 22 },
  link: { textDecorationLine: "underline", lineHeight: 22 },
});
