/*
 * Draws a town as a checkbox row without state of its own: the tick comes from the item, and a
 * press hands the item back to the list.
 */
import { StyleSheet } from "react-native";
import { Checkbox } from "app/components/choices/Checkbox";
import type { Localization } from "app/core/entities/search";

type ListItemFilterLocationProps = { item: Localization; onItemPress: (item: Localization) => void };

/** A town in the list of all towns. */
export const ListItemFilterLocation = ({ item, onItemPress }: ListItemFilterLocationProps) => (
  <Checkbox multiline value={item.isSelected} text={item.title} style={styles.row} onToggle={() => onItemPress(item)} />
);

const styles = StyleSheet.create({ row: { alignSelf: "stretch" } });
