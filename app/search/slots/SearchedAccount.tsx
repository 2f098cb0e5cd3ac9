import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { wideColumn } from "app/components/screen/pageContent";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";

/** For whom the visit is. Who acts for all of the family searches for themselves. */
export const SearchedAccount = observer(function SearchedAccount() {
  const { accountStore, authStore, filterStore } = useStores().stores;
  if (authStore.isGuestAccount) return null;
  const account = accountStore.findAccount(filterStore.patient?.id);
  return (
    <View style={styles.row}>
      <Icon icon={Icons.USER} size={16} style={styles.icon} />
      <Text preset="small" text={account?.label} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    ...wideColumn,
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.xxs,
    paddingTop: spacing.xxs,
    paddingHorizontal: spacing.s,
  },
  icon: { tintColor: color.primary },
});
