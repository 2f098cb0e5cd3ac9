/*
 * Draws a doctor as a checkbox with a link to the profile below it. The two are siblings, so
 * opening the profile doesn't change the choice. The entry for any doctor has no link, and the
 * label of each link includes the doctor's name, as the visible text is the same in every row.
 */
import { StyleSheet, View } from "react-native";
import { Checkbox } from "app/components/choices/Checkbox";
import { Text } from "app/components/texts/Text";
import type { Personnel } from "app/core/entities/search";
import { labelWith } from "app/core/helpers/labelWith";
import { spacing } from "app/core/theme/spacing";

type ListItemFilterPersonnelProps = {
  item: Personnel;
  /**
   * Gets the item, unlike `navigateCallback`, which gets nothing and so has to know its doctor
   * already.
   */
  onItemPress: (item: Personnel) => void;
  /** Opens the doctor's profile. */
  navigateCallback: () => void;
};

/** A doctor in the list of all doctors. */
export const ListItemFilterPersonnel = ({ item, onItemPress, navigateCallback }: ListItemFilterPersonnelProps) => (
  <View>
    <Checkbox
      multiline
      value={item.isSelected}
      text={item.title}
      style={styles.row}
      onToggle={() => onItemPress(item)}
    />
    {!item.isAny && (
      <Text
        preset="linkSmallColored"
        tx="search.seeProfile"
        accessibilityLabel={labelWith("search.seeProfile", item.title)}
        style={styles.link}
        onPress={navigateCallback}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: "stretch" },
  link: { alignSelf: "flex-start", marginLeft: spacing.xl },
});
