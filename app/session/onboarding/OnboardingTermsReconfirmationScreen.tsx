import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ConsentRows } from "app/components/choices/ConsentRows";
import { useConsentForm } from "app/components/choices/useConsentForm";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Loading } from "app/components/screen/Loading";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { ConsentType } from "app/core/entities/account";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthScreen } from "app/session/AuthScreen";
import { useFinishOnboarding } from "app/session/onboarding/useFinishOnboarding";

class TermsReconfirmationScreenLocalStore {
  hasFailed = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setHasFailed(value: boolean) {
    this.hasFailed = value;
  }
}

export const OnboardingTermsReconfirmationScreen = observer(function OnboardingTermsReconfirmationScreen() {
  const { authStore } = useStores().stores;
  const [local] = useState(() => new TermsReconfirmationScreenLocalStore());

  const loadConsents = useCallback(async () => {
    local.setHasFailed(false);
    local.setHasFailed(!(await authStore.profile.getUserData(false)));
  }, [authStore, local]);
  useEffect(() => {
    // The quick ways in bring no profile.
    if (!authStore.user?.consentTypes) loadConsents();
  }, [authStore, loadConsents]);

  const renderConsents = () => {
    const { isProfileKnown, user } = authStore;
    const consents = user?.consentTypes as ConsentType[] | undefined;
    if (consents || isProfileKnown) return <Consents consents={consents ?? NO_CONSENTS} />;
    // Nobody can accept what they haven't seen.
    if (local.hasFailed) return <FailedLoad onRetry={loadConsents} />;
    return (
      <View style={styles.loading}>
        <Loading isLoading />
      </View>
    );
  };
  return (
    <AuthScreen testID="OnboardingTermsReconfirmationScreen">
      <Heading level={1} preset="big" tx="onboarding.introductionText" />
      <Text preset="description" tx="onboarding.legalChangeNotice" style={styles.notice} />
      {renderConsents()}
    </AuthScreen>
  );
});

const NO_CONSENTS: ConsentType[] = [];

const Consents = observer(function Consents({ consents }: { consents: ConsentType[] }) {
  const { authStore } = useStores().stores;
  const { finish } = useFinishOnboarding();
  const form = useConsentForm(consents);
  const save = form.handleSubmit(async (ticks) => {
    if (!(await authStore.profile.updateUserApprovals(form.toAnswers(ticks)))) return;
    authStore.setConfirmApprovalsAgain(false);
    finish();
  });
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
