import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent } from "react";
import { AccountType } from "app/account/AccountType";
import { askToDeleteAccount } from "app/account/settings/askToDeleteAccount";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { usePressOnce } from "app/components/buttons/usePressOnce";
import { FeaturePage } from "app/components/screen/FeaturePage";
import { TwoColumns } from "app/components/screen/TwoColumns";
import { Text } from "app/components/texts/Text";
import { TextSection } from "app/components/texts/TextSection";
import { Level } from "app/core/enums";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { validateAccount } from "app/core/navigation/validateAccount";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { openAppSettings } from "app/platform/permissions";

export const SettingsHomeScreen = observer(function SettingsHomeScreen({
  navigation,
  route,
}: ScreenProps<"SettingsHome">) {
  const { stores } = useStores();
  const { authStore, modalStore } = stores;
  const { isFull, profile, rightsOf, user } = authStore;
  const { level } = rightsOf(user?.id, {});
  const { params } = route;

  const { press: openTerms, isWorking: areTermsOpening } = usePressOnce(async () => {
    await profile.refreshApprovals();
    navigation.navigate("SettingsTerms");
  });
  const openIfFull = async (name: "SettingsLinkedAccounts" | "SettingsAuthorizedPersons") => {
    if (!(await profile.needUserData())) return;
    if (isFull(false)) navigation.navigate(name);
    else modalStore.subaccountLevelValidationModal(validateAccount);
  };
  const openAuthorizedPersons = () => openIfFull("SettingsAuthorizedPersons");

  const openSection = useEffectEvent((section?: string) => {
    if (section === "consent") openTerms?.();
    if (section === "authorizedPersons") openAuthorizedPersons();
  });
  // A message may lead here again, also to the same section.
  useEffect(() => openSection(params?.section), [params]);

  return (
    <FeaturePage titleTx="settings.accountSettings">
      <TwoColumns>
        {level && <AccountType isFull={level === Level.FULL} />}
        <TextSection
          leftTx="details.login"
          leftTextPreset="regularBoldTighter"
          rightText={user?.email}
          style={{ marginVertical: 0 }}
        />
        <ButtonIconWithSubtitle
          titleTx="settings.login"
          subtitleTx={isWeb ? "settings.loginSubtitleWeb" : "settings.loginSubtitle"}
          onPress={() => navigation.navigate("SettingsAuth")}
        />
        {!isWeb && (
          <ButtonIconWithSubtitle
            titleTx="settings.permissions"
            subtitleTx="settings.permissionsSubtitle"
            onPress={openAppSettings}
          />
        )}
        <ButtonIconWithSubtitle
          titleTx="settings.terms"
          subtitleTx="settings.termsSubtitle"
          isLoading={areTermsOpening}
          onPress={openTerms}
        />
        <ButtonIconWithSubtitle
          titleTx="settings.linkedAccounts"
          subtitleTx="settings.linkedAccountsSubtitle"
          onPress={() => openIfFull("SettingsLinkedAccounts")}
        />
        <ButtonIconWithSubtitle
          titleTx="settings.authorizedPersonsTitle"
          subtitleTx="settings.authorizedPersonsSubtitle"
          onPress={openAuthorizedPersons}
        />
      </TwoColumns>
      <Text preset="linkColored" tx="settings.deleteAccount" onPress={() => askToDeleteAccount(stores)} />
    </FeaturePage>
  );
});
