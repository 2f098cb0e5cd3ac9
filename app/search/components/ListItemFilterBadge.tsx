import type { Ref } from "react";
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Touchable } from "app/components/buttons/Touchable";
import type { FilterBadge } from "app/core/entities/search";
import { color } from "app/core/theme/color";
import { metrics } from "app/core/theme/metrics";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { stopTab } from "app/platform/pressWithKeys";
import { FilterBadgeContent } from "app/search/components/FilterBadgeContent";
import { isSingle } from "app/search/filters/rules";

export type ListItemFilterBadgeProps = {
  ref?: Ref<ViewInstance>;
  item: FilterBadge;
  onPressFilter: (item: FilterBadge) => unknown;
  /** Explains why a disabled badge can't be chosen. Without it such a badge can't be pressed. */
  onPressDisabled?: (item: FilterBadge) => unknown;
  favoriteFacility?: number | null;
  /** Shown above the badge after a long press; a press on it calls `onPressHint`. */
  hintText?: string;
  onPressHint?: (item: FilterBadge) => void;
  /** The badge whose hint is shown, by its title and id. */
  filterBadgeHintId?: string;
  setFilterBadgeHintId?: (key: string) => void;
  /** Whether Tab stops here, in a row of which one is chosen. */
  isTabStop?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One value to choose in the visit search. */
export const ListItemFilterBadge = ({
  ref,
  item,
  onPressFilter,
  onPressDisabled,
  favoriteFacility,
  hintText,
  onPressHint,
  filterBadgeHintId = "",
  setFilterBadgeHintId,
  isTabStop = true,
  style,
}: ListItemFilterBadgeProps) => {
  const { isSelected = false, isDisabled = false } = item;
  const isSeveral = !isSingle(item.filterName);
  const hintKey = `${item.title}${item.id}`;
  const isHintOpen = hintText !== undefined && filterBadgeHintId === hintKey;
  const hasHint = hintText !== undefined && !item.isAny && !isDisabled;

  const press = () => (isDisabled ? onPressDisabled?.(item) : onPressFilter(item));
  // A chosen value goes only when another one is chosen, but for the days, of which there can be several.
  const isFinal = isSelected && !isSeveral;
  return (
    <View style={hintText !== undefined && filterBadgeHintId !== "" && styles.hintRoom}>
      <Touchable
        ref={ref}
        accessibilityRole={isSeveral ? "checkbox" : "radio"}
        aria-checked={isSelected}
        activeOpacity={isFinal ? 1 : metrics.activeOpacity}
        disabled={isDisabled && !onPressDisabled}
        style={[styles.badge, isDisabled && styles.disabled, isSelected && styles.selected, style]}
        onPress={isFinal ? undefined : press}
        {...stopTab(isTabStop || isSeveral)}
        onLongPress={hasHint ? () => setFilterBadgeHintId?.(isHintOpen ? "" : hintKey) : undefined}
      >
        <FilterBadgeContent item={item} favoriteFacility={favoriteFacility} />
      </Touchable>
      {isHintOpen && (
        <View style={styles.hint}>
          <Button preset="seeHint" text={hintText} onPress={() => onPressHint?.(item)} />
        </View>
      )}
    </View>
  );
};

const HINT_HEIGHT = 30;

const styles = StyleSheet.create({
  badge: {
    flexGrow: 1,
    minHeight: 44,
    justifyContent: "center",
    paddingVertical: spacing.xxxs,
    paddingHorizontal: spacing.xs,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: palette.pink,
    backgroundColor: palette.white,
  },
  disabled: { borderColor: palette.lighterGrey3, backgroundColor: palette.lighterGrey3 },
  selected: { borderColor: color.primary, backgroundColor: color.primary },
  hintRoom: { paddingTop: HINT_HEIGHT },
  hint: { position: "absolute", top: 0, left: -spacing.ml, right: -spacing.ml, alignItems: "center" },
});
