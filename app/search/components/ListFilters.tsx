/*
 * Draws the header of one kind of filters and, below it, a spinner, a wrapped block of badges or a
 * scrolling row. The badges are put together at each render: the ones for any value and for nearby
 * places, then the values. Three hooks keep state between renders: one fixes which values come
 * first, one brings the focus along when the block turns into a row, and one decides when the row
 * scrolls back. A press passes through the focus hook before it reaches the caller.
 */
import { type ReactElement, type RefObject, useEffect, useRef, useState } from "react";
import { type FlatList, StyleSheet, useWindowDimensions, View, type ViewInstance } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { ListWithArrows } from "app/components/lists/ListWithArrows";
import { Icon } from "app/components/media/Icon";
import { Spinner } from "app/components/screen/Spinner";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { FilterBadge } from "app/core/entities/search";
import { labelWith } from "app/core/helpers/labelWith";
import { valuesOf } from "app/core/helpers/lists";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, type TxOptions, translate } from "app/core/translate";
import { moveFocus } from "app/platform/moveFocus";
import { ListItemFilterBadge, type ListItemFilterBadgeProps } from "app/search/components/ListItemFilterBadge";
import { onlySelectedFilters } from "app/search/filters/choice";

/**
 * Whatever a badge takes can be given here and is handed on to each one, but for the item, the tab
 * stop and the style, which the list sets itself.
 */
type ListFiltersProps = Omit<ListItemFilterBadgeProps, "item" | "isTabStop" | "style"> & {
  label: TxKey;
  txOptions?: TxOptions;
  filterArray: FilterBadge[];
  /** Beside the label. */
  iconName?: Icons;
  /**
   * Read out as the name of the icon; it isn't shown as text.
   */
  iconTx?: TxKey;
  iconOnPress?: () => void;
  /**
   * The reset link is there only when this is given.
   */
  onPressReset?: () => void;
  onPressSearchButton?: () => void;
  /** With a text there is a badge that stands for any value. */
  anyOptionText?: string;
  /**
   * Marks the badge for any value as chosen. It also sends the row back to its start when it
   * becomes true.
   */
  isAny?: boolean;
  /** Offers the places near the patient. */
  isNearby?: boolean;
  isNearbySelected?: boolean;
  /** The patient's position is being read. */
  isLoading?: boolean;
  /**
   * A spinner takes the place of the badges, and the search button goes too.
   */
  isDataLoading?: boolean;
  /** There is room for a wide search row and all badges at once. */
  isSpacious?: boolean;
  /** The badges have an order of their own. */
  isOrdered?: boolean;
  /**
   * Seen only when there are no badges at all, so never beside one for any value or for nearby
   * places.
   */
  ListEmptyComponent?: ReactElement;
  /** For those who lead to a badge by its place in the list. */
  flatListRef?: RefObject<FlatList<FilterBadge> | null>;
};

/** One kind of filters: its name and a row of badges to choose from. */
export const ListFilters = ({
  label,
  txOptions,
  filterArray,
  iconName,
  iconTx,
  iconOnPress,
  onPressReset,
  onPressSearchButton,
  anyOptionText,
  isAny = false,
  isNearby = false,
  isNearbySelected,
  isLoading,
  isDataLoading = false,
  isSpacious = false,
  isOrdered = false,
  ListEmptyComponent,
  flatListRef,
  onPressFilter,
  ...badge
}: ListFiltersProps) => {
  const name = translate(label, txOptions);
  // Caps the width of a badge, so that one with a long title stays narrower than the window.
  const { width } = useWindowDimensions();
  // Watches the first value as the caller ordered it, not the first badge shown, which is often
  // the one for any value.
  const scrolling = useScrollToStart(filterArray[0]?.id, isAny);
  const chosenFirst = useChosenFirst(filterArray);
  const { chosenBadge, noteChoice } = useFocusOnChosen(isSpacious);
  // The two added badges have ids of their own, 0 and -1, and no `filterName`, which keeps their
  // keys apart from those of values that have one.
  const badges: FilterBadge[] = [
    ...(anyOptionText ? [{ id: 0, title: anyOptionText, isSelected: isAny, isAny: true }] : []),
    ...(isNearby
      ? [{ id: -1, title: translate("search.nearby"), isSelected: isNearbySelected, nearbyFilter: true, isLoading }]
      : []),
    ...(isSpacious || isOrdered ? filterArray : chosenFirst),
  ];
  // Tab stops at the chosen badge, or else at the first that isn't disabled. If all are disabled
  // and none is chosen, there is no such badge. The comparisons below go by identity, so they need
  // the objects of this very array.
  const tabStop = badges.find(({ isSelected }) => isSelected) ?? badges.find(({ isDisabled }) => !isDisabled);
  const renderBadge = (item: FilterBadge) => (
    <ListItemFilterBadge
      {...badge}
      key={keyOf(item)}
      ref={item === tabStop ? chosenBadge : undefined}
      item={item}
      onPressFilter={(chosen) => {
        // Noted before the choice is passed on, because the choice itself may turn the block into
        // a row, and the effect that follows looks for this mark.
        noteChoice();
        return onPressFilter(chosen);
      }}
      isTabStop={item === tabStop}
      style={{ maxWidth: width - spacing.xxl }}
    />
  );
  // The three bodies exclude one another: the spinner while loading, the block when spacious, the
  // list otherwise. The search button sits in the header of a row, but above the badges of a
  // block.
  return (
    <View role="group" aria-label={name}>
      <View style={styles.header}>
        <Heading preset="smallSectionBold" text={name} />
        <Icon icon={iconName} size={16} accessibilityLabel={translate(iconTx)} onPress={iconOnPress} />
        <View style={styles.space} />
        {onPressSearchButton && !isSpacious && !isDataLoading && (
          <SearchButton name={name} onPress={onPressSearchButton} />
        )}
        {onPressReset && <Text preset="linkSmallColored" tx="search.reset" onPress={onPressReset} />}
      </View>
      {isDataLoading && <Spinner style={styles.spinner} />}
      {!isDataLoading && isSpacious && (
        <View style={styles.spacious}>
          {onPressSearchButton && <SearchButton isWide name={name} onPress={onPressSearchButton} />}
          {badges.length > 0 ? badges.map(renderBadge) : ListEmptyComponent}
        </View>
      )}
      {!isDataLoading && !isSpacious && (
        <ListWithArrows
          {...scrolling}
          flatListRef={flatListRef}
          data={badges}
          extraData={badge.filterBadgeHintId}
          keyExtractor={keyOf}
          renderItem={({ item }) => renderBadge(item)}
          ListEmptyComponent={ListEmptyComponent}
          flatListStyle={styles.row}
        />
      )}
    </View>
  );
};

/** What was chosen before the row is seen comes first: further along nobody would know of it. */
const useChosenFirst = (badges: FilterBadge[]) => {
  // The initial function runs only at the first render, so these ids stay the same however the
  // selection changes later.
  const [chosen] = useState(() => valuesOf(onlySelectedFilters(badges), "id"));
  // Sorts a copy, since sorting in place would reorder the caller's array. Equal badges keep their
  // order: ids 0, 1, 2 with 2 chosen at first become 2, 0, 1.
  return [...badges].sort((a, b) => Number(chosen.has(b.id)) - Number(chosen.has(a.id)));
};

/** The first choice turns the spacious badges into a row, and the pressed one is drawn anew. */
const useFocusOnChosen = (isSpacious: boolean) => {
  const chosenBadge = useRef<ViewInstance>(null);
  // A ref and not state, as a change of it needs no new render.
  const isJustChosen = useRef(false);
  // Runs after the new layout is in place, when `chosenBadge` already points to the badge in the
  // row. Without this the focus would be lost with the pressed badge.
  useEffect(() => {
    if (isJustChosen.current && !isSpacious) moveFocus(chosenBadge.current);
    // Cleared at every change of layout, so that a later one not caused by a press leaves the
    // focus alone.
    isJustChosen.current = false;
  }, [isSpacious]);
  const noteChoice = () => {
    // In a row this sets false: the pressed badge stays where it is, and so can the focus.
    isJustChosen.current = isSpacious;
  };
  return { chosenBadge, noteChoice };
};

/**
 * The kind is part of the key, as in `personnel-7`, because an id alone may occur in more than one
 * kind.
 */
const keyOf = ({ filterName, id }: FilterBadge) => `${filterName}-${id}`;

/** Leads to the list of all values. */
const SearchButton = ({ name, isWide, onPress }: { name: string; isWide?: boolean; onPress: () => void }) => (
  <Touchable
    accessibilityLabel={labelWith("search.search", name)}
    style={[styles.search, isWide && styles.wideSearch]}
    onPress={onPress}
  >
    <Icon icon={Icons.SEARCH} size={16} />
    <Text preset={isWide ? "regular" : "smallPrimary"} tx="search.search" />
  </Touchable>
);

/** When other badges come first, or any value will do again, the row goes back to its beginning. */
const useScrollToStart = (firstId: number | undefined, isAny: boolean) => {
  const [last, setLast] = useState({ firstId, isAny, isDue: false });
  // State is set while rendering, so React renders again at once with the new values. The
  // condition is what ends this: the second time nothing differs.
  if (last.firstId !== firstId || last.isAny !== isAny) {
    // Due when the first id changes or `isAny` becomes true. From first id 5 with any value to 5
    // with a chosen one nothing is due, so the row doesn't jump under the patient's finger. What
    // is already due stays so until it is reset.
    setLast({ firstId, isAny, isDue: last.isDue || last.firstId !== firstId || isAny });
  }
  return { scrollToStart: last.isDue, resetAllScrollStates: () => setLast({ firstId, isAny, isDue: false }) };
};

/**
 * The header and the search button share the minimum height of 44, so the header doesn't shrink
 * when the button is left out.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.xs,
    minHeight: 44,
    paddingHorizontal: spacing.s,
  },
  space: { flex: 1 },
  spinner: { height: 60 },
  search: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs, minHeight: 44 },
  wideSearch: { width: "100%", paddingHorizontal: spacing.s, borderRadius: 6, backgroundColor: palette.lighterGrey3 },
  spacious: { flexDirection: "row", flexWrap: "wrap", gap: spacing.xxs, paddingHorizontal: spacing.s },
  row: { alignItems: "stretch", columnGap: spacing.xxs, paddingVertical: spacing.xxxs, paddingHorizontal: spacing.s },
});
