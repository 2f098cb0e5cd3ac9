import { observer } from "mobx-react-lite";
import { AccountType } from "app/account/AccountType";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { Page } from "app/components/screen/Page";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { Level } from "app/core/enums";
import { fullName } from "app/core/helpers/fullName";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** What the parent can do about one child's account. */
export const SettingsLinkedAccountsChildAccountScreen = observer(function SettingsLinkedAccountsChildAccountScreen({
  navigation,
  route,
}: ScreenProps<"SettingsLinkedAccountsChildAccount">) {
  const { authStore, modalStore } = useStores().stores;
  const { subaccountId } = route.params;
  const child = authStore.user?.linkedAccounts?.find(({ id }) => id === subaccountId);
  const name = fullName(child ?? {});

  const deleteAccount = async () => {
    if (!(await authStore.family.deleteSubaccount(subaccountId))) return;
    trackEvent("settings_delete_subaccount");
    navigation.goBack();
  };
  const onPressDeleteAccount = () =>
    modalStore.openAlert({
      onlyTitle: true,
      title: translate("settings.areYouSureToDeleteSubaccount", { name }),
      buttons: [
        { title: translate("settings.dontDeleteAccount"), preset: "border" },
        { title: translate("settings.deleteAccount"), onPress: () => modalStore.hideThen(deleteAccount) },
      ],
    });
  return (
    <Page titleTx="settings.manageSubaccount">
      {/* Once the child is deleted, the screen is on its way out. */}
      {child && (
        <>
          <AccountType isFull={child.level === Level.FULL} childId={child.id} />
          <ButtonIconWithSubtitle
            titleTx="settings.subaccountData"
            subtitleTx="settings.editSubaccountData"
            onPress={() => navigate("UserData", { childId: child.id })}
          />
          <Text
            preset="linkColored"
            tx="settings.deleteAccountOf"
            txOptions={{ name }}
            onPress={onPressDeleteAccount}
          />
        </>
      )}
    </Page>
  );
});
