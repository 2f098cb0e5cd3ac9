import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { CALL_CENTER_PHONE_NUMBER } from "app/core/constants";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type FooterProps = { openLink: (address: string) => void };

const LINKS = [
  { tx: "web.privacyPolicy", address: "settings.termsToDownload.privacyPolicy.link" },
  { tx: "web.terms", address: "settings.termsToDownload.zelTerms.link" },
  { tx: "web.contact", address: "settings.contactLink" },
] as const;

export const Footer = ({ openLink }: FooterProps) => (
  <View role="contentinfo" style={styles.footer}>
    <Text preset="webSubtitleSmaller" tx="web.ifQuestions" />
    <Text
      preset="webPhoneColored"
      text={CALL_CENTER_PHONE_NUMBER}
      style={styles.phone}
      onPress={() => openLink(`tel:${CALL_CENTER_PHONE_NUMBER}`)}
    />
    <View style={styles.links}>
      {LINKS.map(({ tx, address }) => (
        <Text key={tx} preset="webSubtitleSmaller" tx={tx} onPress={() => openLink(translate(address))} />
      ))}
    </View>
    <Text preset="webSubtitleSmaller" tx="web.copyright" style={styles.legalLine} />
  </View>
);

const styles = StyleSheet.create({
  footer: { marginTop: "auto", gap: spacing.xxs },
  phone: { alignSelf: "flex-start" },
  links: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", marginVertical: spacing.xxs },
  legalLine: { color: palette.grey2 },
});
