import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { SelectUserModal } from "app/components/modals/SelectUserModal";
import { Screen } from "app/components/screen/Screen";
import { GuestHint } from "app/components/texts/GuestHint";
import { trackEvent } from "app/core/analytics";
import { COORDINATED_CARE_SERVICE_ID } from "app/core/constants";
import { CreateAccountByGuestPath, Filters } from "app/core/enums";
import { getPreviousRoute, goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { FiltersAppointment } from "app/search/searchScreen/FiltersAppointment";
import { ShowSlotsButton } from "app/search/searchScreen/ShowSlotsButton";
import { useChosenBefore } from "app/search/searchScreen/useChosenBefore";
import { useForWhom } from "app/search/searchScreen/useForWhom";

/** Where patients say what visit they look for. */
export const FiltersSearchScreen = observer(function FiltersSearchScreen({
  navigation,
  route,
}: ScreenProps<"FiltersSearch">) {
  const { accountStore, authStore, filterStore } = useStores().stores;
  const { allRealAccounts, chooseAccount, currentAccount } = accountStore;
  const { isGuestAccount } = authStore;
  const { params } = route;
  const isFromLink = Boolean(params.utm_source);
  const onlyCoordinatedCare = Boolean(params.checkCoordinatedCareEligibility);
  const forWhom = useForWhom({ isFromLink, onlyCoordinatedCare });
  const patientId = currentAccount?.id ?? authStore.user?.id;
  useLayoutEffect(() => {
    if (forWhom.isAnswered) filterStore.searchFor(patientId);
  }, [filterStore, patientId, forWhom.isAnswered]);
  useChosenBefore(params, forWhom.isAnswered);
  useEffect(() => {
    if (params.toFiltersSearchServices && forWhom.isAnswered) navigation.navigate("FiltersSearchServices", params);
  }, [navigation, params, forWhom.isAnswered]);

  useEffect(() => {
    if (!filterStore.isServicesReady || filterStore.badgesOf(Filters.SERVICES).length === 0) filterStore.getServices();
  }, [filterStore]);
  useFocusEffect(filterStore.refresh);

  const leave = () => {
    // After a reload the cart isn't there to go back to.
    const isCartMissing = params.fromAddService && getPreviousRoute()?.name !== "ScheduleCart";
    return isCartMissing ? navigation.replace("ScheduleCart", { accountId: patientId }) : goBack();
  };
  const clear = () => {
    filterStore.startOver();
    trackEvent("filters_clear");
  };
  return (
    <>
      <Screen
        preset="scroll"
        endMatters
        unsafe
        headerOptions={{
          headerTx: "search.searchAppointment",
          fixed: true,
          hideBackIcon: isFromLink && isGuestAccount,
          onLeftPress: leave,
          rightText: translate("search.clear"),
          onRightPress: clear,
        }}
        childContainerStyle={styles.content}
        footer={!forWhom.isAsking && <ShowSlotsButton />}
        isFooterFirst
      >
        <View style={styles.forWhom}>
          {isGuestAccount ? (
            <GuestHint tx="guest.filters" path={CreateAccountByGuestPath.FILTERS_SCREEN} />
          ) : (
            <AccountChoice
              checkCoordinatedCareEligibility={
                filterStore.selectedOf(Filters.SERVICES)[0]?.id === COORDINATED_CARE_SERVICE_ID
              }
            />
          )}
          <MissingProfile tx="myData.failed" />
        </View>
        {/* The last search may have been for somebody else, and only the profile tells what the patient can have. */}
        {!forWhom.isAsking && (isGuestAccount || currentAccount) && <FiltersAppointment isFromLink={isFromLink} />}
      </Screen>
      <SelectUserModal
        show={forWhom.isAsking}
        titleTx="search.selectUserToBook"
        list={allRealAccounts}
        checkCoordinatedCareEligibility={onlyCoordinatedCare}
        onPressItem={chooseAccount}
        onPressClose={(account) => !account && forWhom.dismiss()}
      />
    </>
  );
});

const styles = StyleSheet.create({
  content: { gap: spacing.s, paddingBottom: spacing.s },
  forWhom: { paddingTop: spacing.s, paddingHorizontal: spacing.s },
});
