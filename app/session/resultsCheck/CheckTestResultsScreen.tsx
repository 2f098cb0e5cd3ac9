import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Heading } from "app/components/texts/Heading";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { useAppForm } from "app/core/helpers/useAppForm";
import { goBack, navigate, navigationRef } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";
import { openLogin } from "app/session/openLogin";
import { AboutResults } from "app/session/resultsCheck/AboutResults";
import type { Sample } from "app/session/resultsCheck/checkTestResultsApi";
import { FormCheckTestResults } from "app/session/resultsCheck/FormCheckTestResults";
import { useCheckTestResults } from "app/session/resultsCheck/useCheckTestResults";

/** Tells whoever has a slip from the collection point whether the results are there, and how to see them. */
export const CheckTestResultsScreen = observer(function CheckTestResultsScreen() {
  const { appStore, authStore } = useStores().stores;
  const { checkTestResultsLoading } = appStore;
  const form = useAppForm<Sample>({ mode: "onTouched", defaultValues: { pesel: "", sampleNo: "" } });
  const checkTestResults = useCheckTestResults(form);
  const submit = form.handleSubmit(checkTestResults);

  const leave = () => {
    if (navigationRef.canGoBack()) goBack();
    else if (authStore.isInside) navigate(HOME_DEFAULT_PATH);
    else openLogin(authStore);
  };
  return (
    <AuthScreen style={styles.content} testID="CheckTestResultsScreen">
      <AuthHeaderWithBack onPress={leave}>
        <Heading level={1} preset="sectionBold" tx="testResultsDownload.title" />
      </AuthHeaderWithBack>
      <AboutResults />
      <FormCheckTestResults form={form} onSubmit={submit} />
      <Button
        tx="testResultsDownload.downloadResults"
        disabled={checkTestResultsLoading}
        isLoading={checkTestResultsLoading}
        onPress={() => submit()}
      />
    </AuthScreen>
  );
});

const styles = StyleSheet.create({ content: { gap: spacing.s } });
