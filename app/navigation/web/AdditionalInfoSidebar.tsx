import { ScrollView, StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { FormattedTextItemWeb } from "app/components/texts/FormattedTextItemWeb";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { Footer } from "app/navigation/web/Footer";
import { MobileApp } from "app/navigation/web/MobileApp";
import { openAddress } from "app/platform/links";

const BENEFITS = ["web.benefit1", "web.benefit2", "web.benefit3"] as const;

/** What the portal offers, for those who aren't signed in. */
export const AdditionalInfoSidebar = () => (
  <View role="complementary" style={styles.column}>
    <ScrollView contentContainerStyle={styles.content}>
      <Icon icon={Icons.LOGO} style={styles.logo} />
      <Heading level={1} preset="headerHuge" tx="web.welcome" style={styles.welcome} />
      <Text preset="webSubtitle" tx="web.thanksToZEL" />
      <View style={styles.benefits}>
        {BENEFITS.map((tx) => (
          <FormattedTextItemWeb key={tx} preset="webSubtitleSmall" tx={tx} />
        ))}
      </View>
      <MobileApp openLink={openAddress} />
      <Footer openLink={openAddress} />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  column: {
    width: "100%",
    maxWidth: 415,
    flexShrink: 1,
    zIndex: 1,
    backgroundColor: palette.darkerWhite,
  },
  content: { flexGrow: 1, gap: spacing.s, paddingHorizontal: spacing.ml, paddingVertical: spacing.l },
  logo: { width: 143, height: 74 },
  welcome: { width: "80%", textAlign: "left" },
  benefits: { marginVertical: spacing.xxs },
});
