import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormEmail } from "app/components/fields/FormEmail";
import { Illustration } from "app/components/media/Illustration";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { useAppForm } from "app/core/helpers/useAppForm";
import type { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { useCorrections } from "app/session/useCorrections";

type EmailRequestProps = { icon: Icons; infoTx: TxKey; buttonTx: TxKey; onSubmit: (email: string) => unknown };

/** Asks for the address to which a link will be mailed. */
export const EmailRequest = ({ icon, infoTx, buttonTx, onSubmit }: EmailRequestProps) => {
  const form = useAppForm({ defaultValues: { email: "" } });
  useCorrections(form);
  const submit = form.handleSubmit(({ email }) => onSubmit(email.trim()));
  return (
    <>
      <Illustration icon={icon} height={180} />
      <Heading level={1} preset="header" tx="auth.enterEmailTitle" />
      <Text preset="description" tx={infoTx} style={styles.info} />
      <FormEmail form={form} onSubmit={submit} />
      <Button tx={buttonTx} style={styles.button} onPress={() => submit()} />
    </>
  );
};

const styles = StyleSheet.create({
  info: { textAlign: "center", marginTop: spacing.xxs, marginBottom: spacing.l },
  button: { marginTop: spacing.s },
});
