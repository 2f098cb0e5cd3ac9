/*
 * Draws a sign-in screen and, except on the web, the notice that belongs over it. The notice hangs
 * on one flag in the auth store, shared by the screens that use this wrapper, so closing it on one
 * closes it for the others.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ModalCard } from "app/components/modals/ModalCard";
import { Heading } from "app/components/texts/Heading";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** Tells a patient once that the app, and not they themselves, ended the session. */
export const SecureLogoutModalWrapper = ({ children }: { children: ReactNode }) => (
  <>
    {children}
    {!isWeb && <SecureLogoutNotice />}
  </>
);

/**
 * An observer of its own, so a change of the flag redraws the notice and not the screen around it.
 */
const SecureLogoutNotice = observer(function SecureLogoutNotice() {
  const { appStore, authStore, modalStore } = useStores().stores;
  // Only this lowers the flag here. While an update or another modal holds the notice back the
  // flag stays up, and the notice follows when they are gone.
  const hide = () => authStore.setShouldSecurelyLogOut(false);
  return (
    <ModalCard
      // What has come of a link is told first.
      visible={authStore.shouldSecurelyLogOut && !appStore.forceUpdate && !modalStore.isVisibleModal}
      label={translate("auth.securelyLoggedOut")}
      style={styles.card}
      onRequestClose={hide}
    >
      <Heading level={1} preset="section" tx="auth.securelyLoggedOut" style={styles.text} />
      <Button tx="alerts.ok" onPress={hide} />
    </ModalCard>
  );
});

const styles = StyleSheet.create({
  card: { maxWidth: 400, padding: spacing.l, gap: spacing.l },
  text: { textAlign: "center" },
});
