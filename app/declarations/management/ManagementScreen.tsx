import { flowResult } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { cardColumn } from "app/components/lists/cardColumn";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Screen } from "app/components/screen/Screen";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import { TextProfit } from "app/components/texts/TextProfit";
import { trackEvent } from "app/core/analytics";
import { DeclarationStatus } from "app/core/entities/declaration";
import { isUserAddressComplete } from "app/core/helpers/addresses";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { ListDeclaration } from "app/declarations/management/ListDeclaration";

/** Where the declaration of each member of the family stands, and what comes next. */
export const ManagementScreen = observer(function ManagementScreen({ navigation, route }: ScreenProps<"Management">) {
  const { authStore, declarationStore, editUserStore, layoutStore } = useStores().stores;
  const { allRealAccounts, isProfileKnown, isUserDataPackageReady, profile } = authStore;
  const { declarationsAll } = declarationStore;
  const [declarationLoading, setDeclarationLoading] = useState(true);

  const load = useCallback(async () => {
    setDeclarationLoading(true);
    await Promise.all(allRealAccounts.map(({ id }) => flowResult(declarationStore.getDeclaration(id))));
    setDeclarationLoading(false);
  }, [allRealAccounts, declarationStore]);
  useEffect(() => {
    if (allRealAccounts.length > 0) load();
  }, [allRealAccounts, load]);

  const fill = (userId: number) => {
    const account = authStore.allUsers.find(({ id }) => id === userId);
    if (account && !isUserAddressComplete(account)) {
      editUserStore.setUserToEdit(account);
      navigation.navigate("CompleteUserDataAddress", { declarationUserId: userId });
    } else if (declarationStore.setDeclarationToEdit(userId)) {
      navigation.navigate("SelectPersonnel");
    }
  };
  const see = (userId: number) => {
    if (!declarationStore.setDeclarationToEdit(userId)) return;
    navigation.navigate(declarationStore.isSomebodyMissing ? "SelectPersonnel" : "Submit");
  };
  const showPerson = (personnelId: number) => {
    trackEvent("declaration_open_doctors_from_tile");
    navigation.navigate("PersonnelDetails", { personnelId });
  };

  /** Whoever comes by a message about declarations needs no choice where only one is missing. */
  const chooseAccount = useEffectEvent(() => {
    if (!navigation.isFocused()) return;
    navigation.setParams({ autoSelectAccountForDeclaration: false });
    const missing = allRealAccounts.filter(({ pozDek }) => !pozDek);
    const declaration = declarationsAll.find(({ userId }) => userId === missing[0]?.id);
    // What has been sent is only signed at the facility.
    if (missing.length === 1 && declaration?.status !== DeclarationStatus.SENT_UNSIGNED) fill(missing[0].id);
  });
  const isChoiceDue = !declarationLoading && Boolean(route.params?.autoSelectAccountForDeclaration);
  useEffect(() => {
    if (isChoiceDue) chooseAccount();
  }, [isChoiceDue]);

  const isProfileMissing = isUserDataPackageReady && !isProfileKnown;
  return (
    <Screen
      preset="scroll"
      unsafe
      safeAreaEdges={["bottom"]}
      headerOptions={{
        headerTx: "menu.declarationNationalHealthFund",
        fixed: true,
        hideBackIcon: layoutStore.isWebAndIsLargerScreen,
        onLeftPress: goBack,
      }}
      childContainerStyle={cardColumn}
    >
      {isProfileMissing && <FailedLoad onRetry={profile.getMissingUserData} />}
      {declarationLoading && !isProfileMissing && <Spinner />}
      {!declarationLoading && (
        <>
          <ListDropdownCustomer
            options={authStore.allFilterAccounts}
            currentOption={authStore.filterAccount}
            showOnly={!authStore.hasSubAccounts}
            onChangeAccount={authStore.setCurrentAndFilterAccount}
          />
          <View>
            <Text preset="regularBoldTighter" accessibilityRole="header" aria-level={2} tx="declaration.profits" />
            <TextProfit tx="declaration.profit1" />
            <TextProfit tx="declaration.profit2" />
            <TextProfit tx="declaration.profit3" />
            <TextProfit tx="declaration.profit4" />
          </View>
          <ListDeclaration
            accounts={authStore.filteredRealAccounts}
            declarations={declarationsAll}
            onRetry={load}
            onPressFillDeclaration={fill}
            onPressSeeIfComplete={see}
            onPressPersonnel={showPerson}
          />
        </>
      )}
    </Screen>
  );
});
