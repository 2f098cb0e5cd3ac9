import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { AccountChoice } from "app/components/choices/AccountChoice";
import { cardColumn } from "app/components/lists/cardColumn";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { Spinner } from "app/components/screen/Spinner";
import { TwoColumns } from "app/components/screen/TwoColumns";
import { DeclarationProfits } from "app/components/texts/DeclarationProfits";
import { Heading } from "app/components/texts/Heading";
import { trackEvent } from "app/core/analytics";
import { DeclarationStatus } from "app/core/entities/declaration";
import { isUserAddressComplete } from "app/core/helpers/addresses";
import { useWhileSeen } from "app/core/helpers/useWhileSeen";
import type { RouteParams } from "app/core/navigation/RouteParams";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { ListDeclaration } from "app/declarations/management/ListDeclaration";

/** Where the declaration of each member of the family stands, and what comes next. */
export const ManagementScreen = observer(function ManagementScreen({ navigation, route }: ScreenProps<"Management">) {
  const { accountStore, authStore, declarationForm, declarationStore } = useStores().stores;
  const { allRealAccounts } = accountStore;
  const { isProfileMissing, profile } = authStore;
  const { declarationsAll } = declarationStore;
  const [declarationLoading, setDeclarationLoading] = useState(true);

  const load = useCallback(async () => {
    setDeclarationLoading(true);
    await Promise.all(allRealAccounts.map(({ id }) => declarationStore.getDeclaration(id)));
    setDeclarationLoading(false);
  }, [allRealAccounts, declarationStore]);
  useEffect(() => {
    if (allRealAccounts.length > 0) load();
  }, [allRealAccounts, load]);

  // They can be signed at the facility, too.
  const unsigned = declarationsAll.filter(({ status }) => status !== DeclarationStatus.ACTIVE);
  useWhileSeen(() => unsigned.map(({ userId }) => declarationStore.getDeclaration(userId)));

  const fill = (userId: number) => {
    const account = authStore.findUser(userId);
    if (account && !isUserAddressComplete(account)) {
      navigation.navigate("CompleteUserDataAddress", { person: account });
    } else if (declarationForm.setDeclarationToEdit(userId)) {
      navigation.navigate("SelectPersonnel");
    }
  };
  const see = (userId: number) => {
    if (!declarationForm.setDeclarationToEdit(userId)) return;
    navigation.navigate(declarationForm.isFilled ? "Submit" : "SelectPersonnel");
  };
  const showPerson = (profile: RouteParams["PersonnelDetails"]) => {
    trackEvent("declaration_open_doctors_from_tile");
    navigation.navigate("PersonnelDetails", profile);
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

  return (
    <FeatureScreen
      preset="scroll"
      endMatters
      titleTx="menu.declarationNationalHealthFund"
      childContainerStyle={cardColumn}
    >
      {isProfileMissing && <FailedLoad onRetry={profile.getMissingUserData} />}
      {declarationLoading && !isProfileMissing && <Spinner />}
      {!declarationLoading && (
        <>
          <TwoColumns>
            <AccountChoice canBeAll />
            <View>
              <Heading preset="regularBoldTighter" tx="declaration.profits" />
              <DeclarationProfits />
            </View>
          </TwoColumns>
          <ListDeclaration
            accounts={accountStore.filteredRealAccounts}
            declarations={declarationsAll}
            onRetry={load}
            onPressFillDeclaration={fill}
            onPressSeeIfComplete={see}
            onPressPersonnel={showPerson}
          />
        </>
      )}
    </FeatureScreen>
  );
});
