import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { LinkWithIcon } from "app/account/LinkWithIcon";
import { AuthorizedPersonsSection } from "app/account/persons/AuthorizedPersonsSection";
import { Checkbox } from "app/components/choices/Checkbox";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Page } from "app/components/screen/Page";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import type { AuthorizedPerson } from "app/core/entities/account";
import { navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

const edit = (authorizedPerson?: AuthorizedPerson) => navigate("SettingsAuthorizedPersonEdit", { authorizedPerson });

/** Who may see the patient's medical records, or that nobody may. */
export const SettingsAuthorizedPersonsScreen = observer(function SettingsAuthorizedPersonsScreen() {
  const { appStore, authorizedPersonStore } = useStores().stores;
  const { authorizedPersons, canAddPerson, getAuthorizedPersons, isNobodyAuthorized, list } = authorizedPersonStore;
  const isKnown = list.state === "ready";
  const isBusy = appStore.authorizedPersonLoading;

  useEffect(() => {
    getAuthorizedPersons();
  }, [getAuthorizedPersons]);

  return (
    <Page
      endMatters
      titleTx="settings.authorizedPersonsTitle"
      title={
        isKnown
          ? translate("settings.authorizedPersonsLimit", { authorizedPersonsCount: authorizedPersons.length })
          : undefined
      }
    >
      <Text preset="regularTighter" tx="settings.authorizedPersonsConsentText" />
      {list.error !== undefined && !list.isLoading && !isBusy && (
        <FailedLoad tx={isKnown ? "search.refreshFailed" : undefined} onRetry={getAuthorizedPersons} />
      )}
      {isKnown && authorizedPersons.length === 0 && (
        <Checkbox
          tx="settings.lackOfAuthorizationConsent"
          multiline
          value={isNobodyAuthorized}
          disabled={isBusy || list.isLoading}
          onToggle={authorizedPersonStore.declareNobodyAuthorized}
        />
      )}
      {isBusy || list.state === "loading" ? (
        <Spinner />
      ) : (
        <AuthorizedPersonsSection authorizedPersons={authorizedPersons} onManage={edit} />
      )}
      {isKnown && canAddPerson && !isBusy && (
        <LinkWithIcon tx="settings.authorizedPersonsSection.add" onPress={() => edit()} />
      )}
    </Page>
  );
});
