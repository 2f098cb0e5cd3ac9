import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { UserDataStep } from "app/account/address/UserDataStep";
import { Button } from "app/components/buttons/Button";
import { ConsentRows } from "app/components/choices/ConsentRows";
import { type Confirmation, useConsentForm } from "app/components/choices/useConsentForm";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { Icons } from "app/core/icons/Icons";
import { closeSteps } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { announce } from "app/platform/announce";

const CONFIRMATIONS: Confirmation[] = [
  { name: "term1", tx: "auth.term1" },
  { name: "term2", tx: "auth.term2", longTx: "auth.term2_long" },
  { name: "term3", tx: "auth.term3" },
  { name: "term4", tx: "auth.term4", longTx: "auth.term4_long_child" },
];

/** The last step, which creates the child's account. */
export const AddChildAccountTermsScreen = observer(function AddChildAccountTermsScreen({
  route,
}: ScreenProps<"AddChildAccountTerms">) {
  const { appStore, authStore } = useStores().stores;
  const form = useConsentForm([], CONFIRMATIONS);
  const add = form.handleSubmit(async () => {
    if (!(await authStore.family.createSubAccount(route.params.child))) return;
    trackEvent("settings_add_subaccount");
    announce(translate("settings.childAccountAdded"));
    closeSteps("AddChildAccount");
  });
  return (
    <UserDataStep part={3} titleTx="settings.addChildAccount">
      <HeaderSection icon={Icons.FILE} titleTx="settings.terms" level={1} />
      <Text preset="regularTighter" tx="editUserData.agreeTermsInfo" />
      <View>
        <ConsentRows form={form} />
      </View>
      <Text preset="small" tx="common.legendObligatory" style={{ color: color.error }} />
      <Button
        preset="secondary"
        tx="settings.addAccount"
        disabled={appStore.settingsLoading}
        isLoading={appStore.settingsLoading}
        onPress={() => add()}
      />
    </UserDataStep>
  );
});
