import { observer } from "mobx-react-lite";
import { useCallback, useEffect } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { cardColumn } from "app/components/lists/cardColumn";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { BackButton } from "app/components/screen/BackButton";
import { Loading } from "app/components/screen/Loading";
import { Screen } from "app/components/screen/Screen";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { goBack, openAsTold } from "app/core/navigation/navigationService";
import type { ToldRoute } from "app/core/navigation/RouteParams";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { callReservations } from "app/search/components/callReservations";
import { BreadcrumbItem } from "app/search/triage/BreadcrumbItem";
import { TriageItem } from "app/search/triage/TriageItem";
import type { TriageNode } from "app/search/triageApi";

/** Leads to the right service by a few questions. */
export const FiltersServiceTriageScreen = observer(function FiltersServiceTriageScreen({
  navigation,
  route,
}: ScreenProps<"FiltersServiceTriage">) {
  const { filterStore, modalStore, triageStore } = useStores().stores;
  const { serviceId, serviceName } = route.params;
  const { breadcrumbs, triageData } = triageStore;

  const ask = useCallback(() => triageStore.getTriageData(serviceId), [triageStore, serviceId]);
  useEffect(() => {
    ask();
    return triageStore.resetTriageState;
  }, [ask, triageStore]);

  const handleBreadcrumbPress = (index: number) => triageStore.setBreadcrumbs(breadcrumbs.slice(0, index));

  const toLastQuestion = breadcrumbs.length > 0 ? () => handleBreadcrumbPress(-1) : undefined;

  const leaveFor = (target?: ToldRoute) => {
    // The list of services stays above the search; any other screen takes the place of both.
    const closed = target?.screen === "FiltersSearchServices" ? 1 : 2;
    const accountId = filterStore.patient?.id;
    if (!target || !openAsTold(target, { accountId }, closed)) modalStore.handleErrorMessage();
  };

  const handleItemPress = async (item: TriageNode) => {
    triageStore.sendTriageAnalytics(item.id);
    if (item.checkUrl) {
      const answer = await triageStore.checkCoordinatedCareReferral(item.checkUrl);
      // By now the patient may be at another question, or somewhere else.
      if (triageStore.triageData !== triageData || !navigation.isFocused()) return;
      if (answer?.error) modalStore.handleErrorMessage(answer.message);
      else leaveFor(answer?.navigation);
    } else if (item.children) {
      triageStore.setBreadcrumbs([...breadcrumbs, item]);
    } else {
      leaveFor(item.navigation);
    }
  };

  return (
    <Screen
      preset="fixed"
      unsafe
      headerOptions={{
        headerTx: "search.service",
        headerText: translate("search.serviceTriage.tittle", { serviceName }),
        numberOfLines: 3,
        fixed: true,
        onLeftPress: toLastQuestion ?? goBack,
      }}
    >
      {toLastQuestion && <BackButton onPress={toLastQuestion} />}
      <View style={styles.questions}>
        <Loading isLoading={triageStore.isLoading} />
        <FlatList
          data={triageData}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <TriageItem item={item} handleItemPress={handleItemPress} />}
          ListHeaderComponent={
            <View style={styles.answers}>
              <TextHint
                iconOnTop
                title={translate("search.serviceTriage.instructions")}
                containerStyle={styles.hint}
                textStyle={styles.hintText}
              />
              {breadcrumbs.map((item, index) => (
                <BreadcrumbItem key={item.id} item={item} index={index} handleBreadcrumbPress={handleBreadcrumbPress} />
              ))}
            </View>
          }
          ListEmptyComponent={
            <>
              {triageStore.hasFailed && <FailedLoad tx="search.serviceTriage.failed" onRetry={ask} />}
              {triageStore.isReady && <NoAnswers />}
            </>
          }
          contentContainerStyle={cardColumn}
        />
      </View>
    </Screen>
  );
});

const NoAnswers = () => (
  <View style={styles.noAnswers}>
    <Text preset="description" tx="search.serviceTriage.noAnswers" />
    <Button preset="border" tx="contact.reservationPhoneContact" onPress={callReservations} />
  </View>
);

const styles = StyleSheet.create({
  questions: { flex: 1 },
  answers: { gap: spacing.s },
  hint: { backgroundColor: color.transparent },
  hintText: { lineHeight: 25 },
  noAnswers: { gap: spacing.s },
});
