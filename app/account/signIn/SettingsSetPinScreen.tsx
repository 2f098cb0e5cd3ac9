import { View } from "react-native";
import { FormNewPin } from "app/components/fields/FormNewPin";
import { Page } from "app/components/screen/Page";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** Opened by the settings, and by itself for somebody who has forgotten the last PIN. */
export const SettingsSetPinScreen = ({ navigation, route }: ScreenProps<"SettingsSetPin">) => {
  const { authStore } = useStores().stores;
  const leave = () => {
    authStore.setForgotPIN(false);
    const isFirst = navigation.getState().routes[0].key === route.key;
    if (isFirst) navigation.replace(HOME_DEFAULT_PATH);
    else navigation.goBack();
  };
  return (
    <Page titleTx="settings.setPin" onBack={leave}>
      <View style={{ gap: spacing.xl }}>
        <FormNewPin onDone={leave} />
      </View>
    </Page>
  );
};
