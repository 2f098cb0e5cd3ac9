/*
 * Draws one service as a pressable row. Its isActive flag decides two things that must stay in
 * step: where a press leads, and whether the phone line is shown under the title.
 */
import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Service } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { callReservations } from "app/search/components/callReservations";

/**
 * onItemPress is called for active services only, so the list that passes it needn't check for the
 * others.
 */
type ListItemFilterServicesProps = { item: Service; onItemPress: (item: Service) => void };

/** A service in the list of all services. What can't be booked here is booked by phone. */
export const ListItemFilterServices = ({ item, onItemPress }: ListItemFilterServicesProps) => (
  <Touchable style={styles.row} onPress={item.isActive ? () => onItemPress(item) : callReservations}>
    <Text preset="regularTighter" text={item.title} />
    {!item.isActive && (
      <View style={styles.phone}>
        <Icon icon={Icons.PHONE} size={16} />
        <Text preset="smallGray" tx="schedule.unavailable" />
      </View>
    )}
  </Touchable>
);

/**
 * A minimum height rather than a fixed one lets a long title or the phone line make the row
 * taller.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, justifyContent: "center", paddingVertical: spacing.xxs },
  phone: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
});
