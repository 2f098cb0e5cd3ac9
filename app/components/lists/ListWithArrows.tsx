import { NavigationContext } from "@react-navigation/native";
import { type RefObject, useContext, useEffect, useRef } from "react";
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { GuardedRow } from "app/components/lists/GuardedRow";
import { spacing } from "app/core/theme/spacing";
import { isWeb } from "app/platform/flags";

type ListWithArrowsProps<Item> = Omit<FlatListProps<Item>, "horizontal" | "contentContainerStyle"> & {
  /** Goes back to the first item now and whenever the screen is seen again, then tells so. */
  scrollToStart?: boolean;
  resetAllScrollStates?: () => void;
  /** Follows the list's end as it grows. */
  scrollToEnd?: boolean;
  flatListRef?: RefObject<FlatList<Item> | null>;
  flatListStyle?: StyleProp<ViewStyle>;
};

/** New items take this long to find their places. */
const LAYOUT_TIME = 300;

/** A row of cards or badges that is scrolled sideways. */
export const ListWithArrows = <Item,>({
  scrollToStart = false,
  resetAllScrollStates,
  scrollToEnd = false,
  flatListRef,
  flatListStyle,
  ...list
}: ListWithArrowsProps<Item>) => {
  const ownRef = useRef<FlatList<Item>>(null);
  const ref = flatListRef ?? ownRef;
  const navigation = useContext(NavigationContext);
  const count = list.data?.length ?? 0;

  useEffect(() => {
    if (!scrollToStart) return;
    const goToStart = () => {
      ref.current?.scrollToOffset({ offset: 0, animated: true });
      resetAllScrollStates?.();
    };
    if (!navigation || navigation.isFocused()) goToStart();
    return navigation?.addListener("focus", goToStart);
  }, [ref, navigation, scrollToStart, resetAllScrollStates]);

  useEffect(() => {
    if (!scrollToEnd || count === 0) return;
    const timer = setTimeout(() => ref.current?.scrollToEnd({ animated: true }), LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [ref, scrollToEnd, count]);

  return (
    <FlatList
      {...list}
      renderItem={(row) => <GuardedRow row={row} renderItem={list.renderItem} />}
      ref={ref}
      horizontal
      // In a browser many have a mouse, which can't scroll sideways otherwise.
      showsHorizontalScrollIndicator={isWeb}
      style={[isWeb && styles.row, list.style]}
      // An item further along the row than what has been drawn is only roughly known.
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        ref.current?.scrollToOffset({ offset: index * averageItemLength, animated: true })
      }
      contentContainerStyle={[styles.content, flatListStyle]}
    />
  );
};

const styles = StyleSheet.create({
  // What gets the focus is scrolled into view with its outline.
  row: { scrollbarWidth: "thin", scrollPaddingLeft: spacing.xxs, scrollPaddingRight: spacing.xxs } as ViewStyle,
  content: { paddingVertical: spacing.xxl, paddingHorizontal: spacing.xs },
});
