import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { openSaveChangesAlert } from "app/account/askAboutChanges";
import { ListTerms } from "app/account/terms/ListTerms";
import { FormButton } from "app/components/buttons/FormButton";
import { ConsentRows } from "app/components/choices/ConsentRows";
import { useConsentForm } from "app/components/choices/useConsentForm";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Page } from "app/components/screen/Page";
import { pageContent } from "app/components/screen/pageContent";
import { Heading } from "app/components/texts/Heading";
import type { ConsentType } from "app/core/entities/account";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** The documents that the patient has accepted, and the consents that they may give and withdraw. */
export const SettingsTermsScreen = observer(function SettingsTermsScreen({ navigation }: ScreenProps<"SettingsTerms">) {
  const { profile, user } = useStores().stores.authStore;
  const consents = user?.consentTypes as ConsentType[] | undefined;
  if (consents) return <ConsentForm consents={consents} leave={navigation.goBack} />;
  return (
    <Page titleTx="terms.title">
      <Documents />
      <FailedLoad onRetry={() => profile.getUserData()} />
    </Page>
  );
});

type ConsentFormProps = { consents: ConsentType[]; leave: () => void };

const ConsentForm = observer(function ConsentForm({ consents, leave }: ConsentFormProps) {
  const { appStore, authStore, modalStore } = useStores().stores;
  const form = useConsentForm(consents);
  const save = form.handleSubmit(async (ticks) => {
    if (await authStore.profile.updateUserApprovals(form.toAnswers(ticks))) leave();
  });
  // Changes that are being saved aren't asked about.
  const askToSave = () => appStore.appLoading || openSaveChangesAlert(modalStore, save, leave);
  return (
    <Page
      titleTx="terms.title"
      isSending={appStore.appLoading}
      onBack={form.isChanged ? askToSave : undefined}
      footer={
        <View style={pageContent}>
          <FormButton isReady={form.isChanged} tx="common.accept" onPress={() => save()} />
        </View>
      }
    >
      <Documents />
      {consents.length > 0 && (
        <View>
          <Heading preset="regularBold" tx="settings.marketingTerms" />
          <ConsentRows form={form} />
        </View>
      )}
    </Page>
  );
});

const Documents = () => (
  <View>
    <Heading preset="regularBold" tx="settings.acceptedTerms" />
    <ListTerms termsArray={["informationObligationForPatient", "privacyPolicy", "zelTerms"]} />
  </View>
);
