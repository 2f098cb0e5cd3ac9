import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { FacilityDetails } from "app/benefits/facilities/FacilityDetails";
import { ButtonMenu } from "app/components/buttons/ButtonMenu";
import type { Facility } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { animateNextLayout } from "app/platform/layoutAnimation";

type ListItemFacilitiesProps = { item: Facility; onPressMapIcon: () => void };

/** A facility that opens to show where it is and how to reach it. */
export const ListItemFacilities = ({ item, onPressMapIcon }: ListItemFacilitiesProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    animateNextLayout();
    setIsOpen(!isOpen);
  };
  return (
    <View>
      <ButtonMenu
        text={item.name}
        showRightIcon
        rightIcon={isOpen ? Icons.UP_ARROW : Icons.DOWN_ARROW}
        rightIconSize={18}
        aria-expanded={isOpen}
        onPress={toggle}
      />
      {isOpen && (
        <View style={styles.details}>
          <FacilityDetails facility={item} onPressMapIcon={onPressMapIcon} />
        </View>
      )}
    </View>
  );
};

// The list would cut off a shadow at the edge of the row.
const styles = StyleSheet.create({ details: { marginBottom: spacing.s } });
