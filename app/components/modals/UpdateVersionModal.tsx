import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { ModalWindow } from "app/components/modals/ModalWindow";
import { Text } from "app/components/texts/Text";
import { getEnv } from "app/core/config/getEnv";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isAndroid, isWeb } from "app/platform/flags";
import { openAddress } from "app/platform/links";

const openStore = () => openAddress(getEnv(isAndroid ? "PLAY_STORE_LINK" : "APP_STORE_LINK"));

/** Blocks an app that is too old for the backend until it has been updated. */
export const UpdateVersionModal = observer(function UpdateVersionModal() {
  const { forceUpdate } = useStores().stores.appStore;
  const { width, height } = useWindowDimensions();
  if (isWeb) return null;

  const pictureSize = Math.min(width - spacing.l, height / 2);
  return (
    <ModalWindow visible={forceUpdate} label={translate("auth.checkVersion")}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Icon icon={Icons.NEW_VERSION} size={pictureSize} />
        <Text preset="big" tx="auth.checkVersion" />
        <Button
          tx={isAndroid ? "auth.googlePlayDownloadText" : "auth.appStoreDownloadText"}
          style={styles.button}
          onPress={openStore}
        />
      </ScrollView>
    </ModalWindow>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: spacing.xs },
  button: { marginTop: spacing.l },
});
