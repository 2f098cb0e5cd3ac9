import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ListDropdownArchivedTypes } from "app/components/choices/ListDropdownArchivedTypes";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { TextHint } from "app/components/texts/TextHint";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import {
  internalReferralTypes,
  myReferralsTypes,
  type ReferralsLocalStore,
} from "app/records/referrals/ReferralsLocalStore";

/** Says whose referrals are listed, and which. */
export const ReferralsHeader = observer(function ReferralsHeader({ local }: { local: ReferralsLocalStore }) {
  const { allFilterAccounts, filterAccount, hasSubAccounts, setCurrentAndFilterAccount } = useStores().stores.authStore;
  return (
    <View style={styles.header}>
      <ListDropdownCustomer
        options={allFilterAccounts}
        currentOption={filterAccount}
        showOnly={!hasSubAccounts}
        onChangeAccount={setCurrentAndFilterAccount}
      />
      <SegmentedControl values={myReferralsTypes} selectedIndex={local.typeIndex} onChange={local.setTypeIndex} />
      {!local.isExternal && (
        <ListDropdownArchivedTypes
          titleTx="modalList.referral"
          list={internalReferralTypes}
          value={local.selectedArchivalType}
          onChange={local.setSelectedArchivalType}
        />
      )}
      {local.hintTx && <TextHint iconOnTop title={translate(local.hintTx)} />}
    </View>
  );
});

const styles = StyleSheet.create({ header: { gap: spacing.xs } });
