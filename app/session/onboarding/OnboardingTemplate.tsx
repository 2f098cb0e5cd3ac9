import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { AuthScreen } from "app/session/AuthScreen";

type OnboardingTemplateProps = {
  mainText: TxKey;
  additionalText?: TxKey;
  textContainerStyles?: StyleProp<ViewStyle>;
  /** The buttons. */
  children: ReactNode;
};

/** One page of the onboarding: logo and illustration, a few words, and what can be done. */
export const OnboardingTemplate = ({
  mainText,
  additionalText,
  textContainerStyles,
  children,
}: OnboardingTemplateProps) => (
  <AuthScreen style={styles.page}>
    <Icon icon={Icons.LOGO} style={styles.logo} containerStyle={styles.logoRow} />
    <Icon icon={Icons.WELCOME} style={styles.picture} containerStyle={styles.pictureRow} />
    <View style={[styles.texts, textContainerStyles]}>
      <Heading level={1} preset="big" tx={mainText} />
      {additionalText && <Text preset="longDescription" tx={additionalText} style={styles.centred} />}
    </View>
    <View style={styles.buttons}>{children}</View>
  </AuthScreen>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: spacing.l },
  logoRow: { alignItems: "center" },
  logo: { width: 211, height: 77 },
  pictureRow: { flexGrow: 1, flexBasis: 160 },
  picture: { position: "absolute", width: "100%", height: "100%" },
  texts: { gap: spacing.s },
  centred: { textAlign: "center" },
  buttons: { gap: spacing.xs },
});
