import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ListDropdownArchivedTypes } from "app/components/choices/ListDropdownArchivedTypes";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { TextHint } from "app/components/texts/TextHint";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import type { HomeMyBookingLocalStore } from "app/home/visits/HomeMyBookingLocalStore";
import { bookingsArchivalTypes, myBookingsTypes } from "app/home/visits/myBookingsTypes";

type HeaderMyBookingsProps = {
  local: HomeMyBookingLocalStore;
  /** Past visits are only for accounts whose owner is known for certain. */
  isHistoryClosed: boolean;
};

/** Says whose visits are listed, and which. */
export const HeaderMyBookings = observer(function HeaderMyBookings({ local, isHistoryClosed }: HeaderMyBookingsProps) {
  const { allFilterAccounts, filterAccount, hasSubAccounts, setCurrentAndFilterAccount } = useStores().stores.authStore;
  return (
    <View style={styles.header}>
      <ListDropdownCustomer
        options={allFilterAccounts}
        currentOption={filterAccount}
        showOnly={!hasSubAccounts}
        onChangeAccount={setCurrentAndFilterAccount}
      />
      <SegmentedControl values={myBookingsTypes} selectedIndex={local.typeIndex} onChange={local.setTypeIndex} />
      {!local.isUpcoming && (
        <ListDropdownArchivedTypes
          titleTx="modalList.booking"
          list={bookingsArchivalTypes}
          value={local.selectedArchivalType}
          onChange={local.setSelectedArchivalType}
        />
      )}
      {!local.isUpcoming && isHistoryClosed && <TextHint iconOnTop title={translate("error.completeUserDataInfo")} />}
    </View>
  );
});

const styles = StyleSheet.create({ header: { gap: spacing.xs } });
