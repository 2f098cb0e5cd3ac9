/*
 * Draws one filter above the slots as a badge that can be pressed to change it. Whether it is open
 * comes from the badge's own isSelected, so the component keeps no state and only reports the
 * press.
 */
import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import type { FilterBadge } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { FilterBadgeContent } from "app/search/components/FilterBadgeContent";

type ListItemScheduleHeaderFiltersProps = {
  /** Selected while its kind is being changed. */
  filterBadge: FilterBadge;
  /** Stands in a list over several lines. */
  isVertical: boolean;
  /**
   * Takes no argument, so the parent has to bind it to the right badge.
   */
  onPress: () => void;
};

/** A filter of the slots below, which opens to be changed. */
export const ListItemScheduleHeaderFilters = ({
  filterBadge,
  isVertical,
  onPress,
}: ListItemScheduleHeaderFiltersProps) => {
  // A badge without the flag counts as closed. The same value drives the colours, the direction of
  // the arrow and what screen readers hear as expanded.
  const { isSelected = false } = filterBadge;
  return (
    <Touchable aria-expanded={isSelected} style={[styles.badge, isSelected && styles.selected]} onPress={onPress}>
      <View style={styles.content}>
        <FilterBadgeContent item={filterBadge} />
      </View>
      {isVertical && <Icon icon={Icons.DOWN_ARROW} size={12} style={isSelected ? styles.openArrow : styles.arrow} />}
    </Touchable>
  );
};

/**
 * The content may shrink and the badge is never wider than its parent, so a long title gives way
 * and the arrow keeps its place. The open arrow is the same icon turned by 180 degrees.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.xxs,
    minHeight: 56,
    maxWidth: "100%",
    paddingVertical: spacing.xxxs,
    paddingHorizontal: spacing.xs,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.pink,
    backgroundColor: palette.white,
  },
  selected: { borderColor: color.primaryDarker, backgroundColor: color.primaryDarker },
  content: { flexShrink: 1 },
  arrow: { tintColor: palette.grey },
  openArrow: { tintColor: palette.white, transform: [{ rotate: "180deg" }] },
});
