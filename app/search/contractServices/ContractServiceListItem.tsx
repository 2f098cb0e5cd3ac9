import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { ContractService } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { SchedulePrice } from "app/search/components/SchedulePrice";

type ContractServiceListItemProps = { item: ContractService; onItemPress: (item: ContractService) => void };

/** What a contract covers, within what limit, and what is left to pay. */
export const ContractServiceListItem = ({ item, onItemPress }: ContractServiceListItemProps) => {
  const { name, limitDescription, isActive, price } = item;
  return (
    <Touchable style={styles.row} onPress={() => onItemPress(item)}>
      <View style={styles.texts}>
        <Text preset="regularTighter" text={name} />
        {Boolean(limitDescription) && <Text preset="smallGray" text={limitDescription} />}
        {!isActive && (
          <View style={styles.phone}>
            <Text preset="smallGray" tx="schedule.unavailable" style={styles.phoneText} />
            <Icon icon={Icons.PHONE} size={16} style={styles.phoneIcon} />
          </View>
        )}
      </View>
      {Number(price) > 0 && <SchedulePrice price={Number(price)} />}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.s, minHeight: 44, paddingVertical: spacing.xs },
  texts: { flex: 1 },
  phone: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  phoneText: { flexShrink: 1 },
  phoneIcon: { tintColor: palette.lightGrey },
});
