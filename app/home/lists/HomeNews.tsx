import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions } from "react-native";
import { LoadedList } from "app/components/lists/LoadedList";
import { wideColumn } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { SMALL_SCREEN_MAX_WIDTH } from "app/core/constants";
import { goBack } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { ARTICLE_WIDTH, ListItemArticle } from "app/home/lists/ListItemArticle";

const GAP = spacing.ml;
const MAX_WIDTH = Number(wideColumn.maxWidth);

/** The articles, as many in a row as fit. */
export const HomeNews = observer(function HomeNews() {
  const { articleStore } = useStores().stores;
  const { width } = useWindowDimensions();
  const columns = Math.max(1, Math.floor((Math.min(width, MAX_WIDTH) - 2 * spacing.s + GAP) / (ARTICLE_WIDTH + GAP)));
  return (
    <Screen
      preset="fixed"
      isWide
      unsafe
      headerOptions={{ headerTx: "dashboard.whatsNew", fixed: true, onLeftPress: goBack }}
    >
      <LoadedList
        // A list can't change its columns.
        key={columns}
        numColumns={columns}
        columnWrapperStyle={columns > 1 && { columnGap: GAP }}
        data={articleStore.articles}
        state={articleStore.state}
        onRefresh={articleStore.getArticles}
        onRetry={articleStore.getArticles}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <ListItemArticle item={item} />}
        contentContainerStyle={[styles.articles, width <= SMALL_SCREEN_MAX_WIDTH && styles.narrow]}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({
  articles: { ...wideColumn, rowGap: GAP, padding: spacing.s, paddingBottom: spacing.xl },
  narrow: { alignItems: "center", paddingHorizontal: 0 },
});
