/*
 * Draws a facility as a checkbox row with its name and, where known in full, its address. It keeps
 * no state: the tick comes from the item, and a press hands the item back.
 */
import { StyleSheet } from "react-native";
import { Checkbox } from "app/components/choices/Checkbox";
import type { Facility } from "app/core/entities/search";

type ListItemFilterFacilitiesProps = { item: Facility; onItemPress: (item: Facility) => void };

/**
 * All or nothing: without a street or a `local1` not even the city is shown.
 */
const addressOf = ({ isAny, address }: Facility) =>
  !isAny && address.street && address.local1 ? `${address.city} ${address.street} ${address.local1}` : undefined;

/** A facility in the list of all facilities. */
export const ListItemFilterFacilities = ({ item, onItemPress }: ListItemFilterFacilitiesProps) => (
  <Checkbox
    multiline
    value={item.isSelected}
    text={item.name}
    details={addressOf(item)}
    style={styles.row}
    onToggle={() => onItemPress(item)}
  />
);

const styles = StyleSheet.create({ row: { alignSelf: "stretch" } });
