import { memo, useCallback, useEffect, useMemo, useRef } from "react";
import { FlatList, type ListRenderItem, StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { OutlinedInput } from "app/components/fields/OutlinedInput";
import { useResultCount } from "app/components/lists/useResultCount";
import { Spinner } from "app/components/screen/Spinner";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import type { NamedPlace } from "app/core/entities/account";
import { foldText } from "app/core/helpers/foldText";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";

type AutocompleteListProps<Item> = {
  data: readonly Item[];
  isLoading: boolean;
  searchText: string;
  onSearch: (text: string) => void;
  placeholder: string;
  inputColor: string;
  onChoose: (item: Item) => void;
};

/** More than fits a screen, and little enough to be drawn between two keystrokes. */
const ROWS_AT_ONCE = 12;

/** Finds and chooses one of many named things. */
export const AutocompleteList = <Item extends NamedPlace>({
  data,
  isLoading,
  searchText,
  onSearch,
  placeholder,
  inputColor,
  onChoose,
}: AutocompleteListProps<Item>) => {
  const list = useRef<FlatList<Item>>(null);
  const foldedNames = useMemo(() => data.map(({ name }) => foldText(name)), [data]);
  const found = useMemo(() => {
    const wanted = foldText(searchText);
    return wanted ? data.filter((_, index) => foldedNames[index].includes(wanted)) : data;
  }, [data, foldedNames, searchText]);

  useResultCount(searchText && !isLoading ? found.length : 0, searchText);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the best matches of a new search stand at the top.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [searchText]);

  const renderItem: ListRenderItem<Item> = useCallback(
    ({ item }) => <Row item={item} onChoose={onChoose as (item: NamedPlace) => void} />,
    [onChoose],
  );

  return (
    <View style={styles.content}>
      <OutlinedInput
        value={searchText}
        onChangeText={onSearch}
        placeholder={placeholder}
        placeholderTextColor={inputColor}
        selectionColor={inputColor}
        autoCorrect={false}
        autoComplete="off"
        height={56}
        frameStyle={styles.search}
      />
      <FlatList
        ref={list}
        data={isLoading ? [] : found}
        renderItem={renderItem}
        keyExtractor={({ id }) => String(id)}
        initialNumToRender={ROWS_AT_ONCE}
        maxToRenderPerBatch={ROWS_AT_ONCE}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={isLoading ? <Spinner size="small" style={styles.spinner} /> : undefined}
        ListEmptyComponent={isLoading ? undefined : <Announcement tx="search.emptyList" />}
        ListFooterComponent={<View style={styles.end} />}
      />
    </View>
  );
};

type RowProps = { item: NamedPlace; onChoose: (item: NamedPlace) => void };

/** Drawn anew only for another name, not for each letter of the search. */
const Row = memo(function Row({ item, onChoose }: RowProps) {
  return (
    <Touchable activeOpacity={0.5} style={styles.row} onPress={() => onChoose(item)}>
      <Text style={styles.name} text={item.name} />
    </Touchable>
  );
});

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  content: { flex: 1 },
  search: { marginBottom: spacing.xs, borderRadius: 14 },
  row: { flexDirection: "row", alignItems: "center", minHeight: 44, paddingVertical: spacing.xxs },
  name: { flexShrink: 1 },
  line: { height: 1, backgroundColor: palette.lightPink },
  spinner: { marginTop: spacing.ml },
  end: { height: spacing.xs },
});
