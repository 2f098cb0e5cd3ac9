import { FlatList, StyleSheet, useWindowDimensions, View } from "react-native";
import { ListItemSearchHint, type SearchHint } from "app/components/lists/ListItemSearchHint";
import { useResultCount } from "app/components/lists/useResultCount";
import { Separator } from "app/components/screen/Separator";
import { Announcement } from "app/components/texts/Announcement";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { isWeb } from "app/platform/flags";

type ListSearchHintsProps<Hint extends SearchHint> = {
  show: boolean;
  hints: Hint[];
  /** The search has ended: without hints there is nothing to be found. */
  isReady?: boolean;
  onPressHint: (hint: Hint) => void;
};

/** The facilities that the map's search has found, under its search bar. */
export const ListSearchHints = <Hint extends SearchHint>({
  show,
  hints,
  isReady,
  onPressHint,
}: ListSearchHintsProps<Hint>) => {
  const { height } = useWindowDimensions();
  useResultCount(show && isReady ? hints.length : 0);
  if (!show) return null;
  return (
    <View style={[styles.list, { maxHeight: height * 0.35 }]}>
      <FlatList
        data={hints}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Rule}
        ListEmptyComponent={
          isReady ? <Announcement preset="description" tx="search.emptyList" style={styles.empty} /> : undefined
        }
        renderItem={({ item }) => <ListItemSearchHint item={item} onPress={onPressHint} />}
      />
    </View>
  );
};

const Rule = () => <Separator color={palette.lighterGrey} />;

const styles = StyleSheet.create({
  list: {
    ...SHADOW_LIGHT,
    position: "absolute",
    top: 85,
    left: isWeb ? 62 : 10,
    right: isWeb ? 0 : 10,
    backgroundColor: palette.white,
  },
  empty: { padding: spacing.s },
});
