import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { Icon } from "app/components/media/Icon";
import { IconBasket } from "app/components/visits/IconBasket";
import { trackEvent } from "app/core/analytics";
import { GUEST_ACCOUNT } from "app/core/constants";
import type { AccountOption } from "app/core/entities/account";
import { Icons } from "app/core/icons/Icons";
import { handleNavigationPress } from "app/core/navigation/navigationGate";
import { navigate } from "app/core/navigation/navigationService";
import { validateAccount } from "app/core/navigation/validateAccount";
import { metrics } from "app/core/theme/metrics";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";

/** For whom the home screen is, and the ways to the cart and the menu. */
export const HeaderDashboard = observer(function HeaderDashboard() {
  const { top } = useSafeAreaInsets();
  const { bookingStore, layoutStore } = useStores().stores;
  return (
    <View style={[styles.row, { paddingTop: top, minHeight: HEIGHT + top }]}>
      <View style={styles.switcher}>
        <AccountSwitcher />
      </View>
      <IconBasket
        itemsInCart={bookingStore.bookingsCart.length}
        onPress={() => {
          trackEvent("dashboard_cart");
          navigate("ScheduleCart", { accountId: undefined });
        }}
      />
      {!layoutStore.isWebAndIsLargerScreen && (
        <Icon
          icon={Icons.HAMBURGER_MENU}
          size={25}
          accessibilityLabel={translate("menu.title")}
          onPress={() => navigate("HomeMenu")}
        />
      )}
    </View>
  );
});

const AccountSwitcher = observer(function AccountSwitcher() {
  const { accountStore, authStore, filterStore, modalStore } = useStores().stores;
  const { allFilterAccounts, chosenAccount, hasSubAccounts } = accountStore;
  const { isFull, isGuestAccount } = authStore;
  const account = isGuestAccount ? GUEST_ACCOUNT : chosenAccount;
  // The profile is on its way.
  if (!account) return null;

  const change = (chosen: AccountOption) => {
    filterStore.clearFilters();
    accountStore.chooseAccount(chosen);
  };
  const addAccount = () => {
    if (isGuestAccount) handleNavigationPress({ targetScreen: "SettingsHome" }, authStore);
    else if (isFull(false)) navigate("SettingsLinkedAccounts");
    else modalStore.subaccountLevelValidationModal(validateAccount);
  };
  return (
    <ListDropdownCustomer
      isGuest={isGuestAccount}
      currentOption={account}
      options={isGuestAccount ? [account] : allFilterAccounts}
      disableIfOneOption={false}
      rootStyles={styles.accounts}
      showFooter={isGuestAccount || !hasSubAccounts}
      onPressFooter={addAccount}
      onChangeAccount={change}
    />
  );
});

const HEIGHT = isWeb ? 108 : metrics.headerHeight;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    // An enlarged page has no room for all of it side by side.
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    justifyContent: "flex-end",
    columnGap: spacing.ml,
    paddingHorizontal: spacing.s,
  },
  switcher: { flex: 1, minWidth: 120, paddingVertical: spacing.xxxs },
  accounts: { maxWidth: 230 },
});
