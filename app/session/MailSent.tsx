import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { openMailApp } from "app/platform/mailApps";

type MailSentProps = { tx: TxKey; onSendAgain: () => unknown; onSignIn: () => void };

/** Sends the patient to their mailbox, where a link waits. */
export const MailSent = ({ tx, onSendAgain, onSignIn }: MailSentProps) => {
  const { modalStore } = useStores().stores;
  const chooseMailApp = async () => {
    const title = translate("auth.openEmailApp");
    const message = translate("auth.whichEmailApp");
    const isOpen = await openMailApp({ title, message, cancelLabel: translate("common.cancel") });
    if (!isOpen) modalStore.openSimpleInfoModal("auth.noEmailApp");
  };
  return (
    <View style={styles.content}>
      <Icon icon={Icons.EMAIL} size={140} />
      <Heading level={1} preset="big" tx={tx} />
      {!isWeb && <Button tx="auth.openEmailApp" style={styles.button} onPress={chooseMailApp} />}
      <View style={styles.row}>
        <Text preset="small" tx="auth.noLink" />
        <Text preset="linkSmallColored" tx="auth.sendAgain" style={styles.link} onPress={onSendAgain} />
      </View>
      <Button preset="transparent" tx="auth.signIn_2" style={styles.button} onPress={onSignIn} />
    </View>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: spacing.l },
  button: { alignSelf: "stretch" },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    alignItems: "center",
    columnGap: spacing.xxs,
  },
  link: { lineHeight: 24, paddingVertical: spacing.xs, marginVertical: -spacing.xs },
});
