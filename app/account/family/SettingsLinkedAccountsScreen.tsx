import { observer } from "mobx-react-lite";
import { LinkWithIcon } from "app/account/LinkWithIcon";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { EmptyNotice } from "app/components/lists/EmptyNotice";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Page } from "app/components/screen/Page";
import { fullName } from "app/core/helpers/fullName";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** The children whose accounts the patient looks after. */
export const SettingsLinkedAccountsScreen = observer(function SettingsLinkedAccountsScreen() {
  const { isProfileKnown, profile, user } = useStores().stores.authStore;
  const children = user?.linkedAccounts ?? [];

  return (
    <Page titleTx="settings.linkedAccounts">
      {children.map(({ id = 0, ...child }) => (
        <ButtonIconWithSubtitle
          key={id}
          title={fullName(child)}
          onPress={() => navigate("SettingsLinkedAccountsChildAccount", { subaccountId: id })}
        />
      ))}
      {!isProfileKnown && (
        <FailedLoad
          tx={children.length > 0 ? "search.refreshFailed" : undefined}
          onRetry={() => profile.getUserData()}
        />
      )}
      {isProfileKnown && children.length === 0 && <EmptyNotice tx="settings.noLinkedAccounts" />}
      <LinkWithIcon tx="settings.addChildAccount" onPress={() => navigate("AddChildAccount")} />
    </Page>
  );
});
