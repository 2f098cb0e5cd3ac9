/*
 * Shows a message with a way back and a single button, which writes NEW_USER as the last login in
 * the auth store. The button itself calls no navigation, so its whole effect is that store change.
 * startSession treats a last login of NEW_USER like an empty one and deletes no earlier person's
 * data.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Header } from "app/components/screen/Header";
import { Heading } from "app/components/texts/Heading";
import { goBack } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthScreen } from "app/session/AuthScreen";
import { NEW_USER } from "app/session/parts/SignIn";

export const FirstLoginCheckScreen = observer(function FirstLoginCheckScreen() {
  const { authStore } = useStores().stores;
  return (
    <>
      <Header headerType="back" fixed onLeftPress={goBack} />
      <AuthScreen isCentered testID="FirstLoginCheckScreen">
        <Heading level={1} preset="header" tx="auth.firstLoginMessage" style={styles.text} />
        <Button tx="common.goNext" onPress={() => authStore.setLastLogin(NEW_USER)} />
      </AuthScreen>
    </>
  );
});

const styles = StyleSheet.create({ text: { marginTop: spacing.xxl, marginBottom: spacing.xl } });
