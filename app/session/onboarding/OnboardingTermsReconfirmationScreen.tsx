import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ConsentRows } from "app/components/choices/ConsentRows";
import { useConsentForm } from "app/components/choices/useConsentForm";
import { Loading } from "app/components/screen/Loading";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { ConsentType } from "app/core/entities/account";
import { consoleDev } from "app/core/helpers/consoleDev";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthScreen } from "app/session/AuthScreen";
import { useFinishOnboarding } from "app/session/onboarding/useFinishOnboarding";
import { userApi } from "app/session/userApi";

class TermsReconfirmationScreenLocalStore {
  isDownloading = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setIsDownloading(value: boolean) {
    this.isDownloading = value;
  }
}

export const OnboardingTermsReconfirmationScreen = observer(function OnboardingTermsReconfirmationScreen() {
  const { authStore } = useStores().stores;
  const [local] = useState(() => new TermsReconfirmationScreenLocalStore());
  const consentTypes = authStore.user?.consentTypes as ConsentType[] | undefined;

  useEffect(() => {
    const loadConsents = async () => {
      local.setIsDownloading(true);
      try {
        const { data } = await userApi.getUser(authStore.user?.id ?? 0);
        authStore.setUser(data);
      } catch (error) {
        consoleDev("Get consents", error);
      }
      local.setIsDownloading(false);
    };
    if (!authStore.user?.consentTypes) loadConsents();
  }, [authStore, local]);

  return (
    <AuthScreen testID="OnboardingTermsReconfirmationScreen">
      <Heading level={1} preset="big" tx="onboarding.introductionText" />
      <Text preset="description" tx="onboarding.legalChangeNotice" style={styles.notice} />
      {local.isDownloading ? (
        <View style={styles.loading}>
          <Loading isLoading />
        </View>
      ) : (
        <Consents consents={consentTypes ?? NO_CONSENTS} />
      )}
    </AuthScreen>
  );
});

const NO_CONSENTS: ConsentType[] = [];

const Consents = observer(function Consents({ consents }: { consents: ConsentType[] }) {
  const { authStore } = useStores().stores;
  const { finish } = useFinishOnboarding();
  const form = useConsentForm(consents);
  const save = form.handleSubmit((ticks) =>
    authStore.profile.updateUserApprovals(form.toAnswers(ticks), () => {
      authStore.setConfirmApprovalsAgain(false);
      finish();
    }),
  );
  return (
    <>
      <ConsentRows form={form} />
      <Button tx="common.accept" style={styles.button} onPress={() => save()} />
    </>
  );
});

const styles = StyleSheet.create({
  notice: { textAlign: "center", marginVertical: spacing.s },
  loading: { height: 200 },
  button: { marginTop: spacing.l },
});
