import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Page } from "app/components/screen/Page";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { Icons } from "app/core/icons/Icons";
import { validateAccount } from "app/core/navigation/validateAccount";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

/** For somebody whose declaration is made, but who may not see it before their identity is confirmed. */
export const ConfirmIdentityScreen = () => (
  <Page endMatters titleTx="menu.declarationNationalHealthFund">
    <View style={styles.title}>
      <Heading level={1} preset="regularBoldTighter" tx="declaration.youMadeDeclaration" style={styles.titleText} />
      <Icon icon={Icons.CHECK_CIRCLE} size={16} />
    </View>
    <Text preset="regularTighter" tx="declaration.youCanMakeAppointment" />
    <Text preset="regularTighter" tx="declaration.youHaveNoPreview" />
    <TextHint title={translate("declaration.hereYouWillBeAbleToSeeYourDeclaration")} />
    <Button tx="settings.validateAccount" onPress={validateAccount} />
  </Page>
);

const styles = StyleSheet.create({
  title: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  titleText: { flexShrink: 1 },
});
