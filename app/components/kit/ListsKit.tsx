/*
 * Shows paged lists in each of their states by giving every list a made-up fetch function: one
 * that answers, one that is empty, one that never settles or one that fails at a chosen call. List
 * wraps the function in a PagedList, loads it once on mount and passes it to PagedCards.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KitSection } from "app/components/kit/KitSection";
import { PagedCards } from "app/components/lists/PagedCards";
import { Text } from "app/components/texts/Text";
import { RecordCard } from "app/components/visits/RecordCard";
import { delay } from "app/core/helpers/timing";
import { PagedList } from "app/core/PagedList";
import { palette } from "app/core/theme/palette";

type Entry = { id: number };
/**
 * Taken from the constructor of PagedList, so the fakes below stop compiling if its fetch
 * signature changes.
 */
type Fetch = ConstructorParameters<typeof PagedList<Entry, null>>[0]["fetchPage"];

const TOTAL = 30;

/**
 * Fills the whole limit without looking at TOTAL, so TOTAL should stay a multiple of the page
 * size: offset 20 with limit 10 gives ids 21 to 30.
 */
const fetchPage: Fetch = async (_, { limit, offset }) => {
  await delay(800);
  return { data: Array.from({ length: limit }, (_, index) => ({ id: offset + index + 1 })), total: TOTAL };
};
const fail = () => Promise.reject(new Error("Brak połączenia"));

/** Answers every call but the given one. */
const failAt = (call: number): Fetch => {
  // Belongs to the returned function, so each failAt result counts for itself. With call 2 the
  // first request is answered, the second rejected and the third answered again.
  let calls = 0;
  return (...question) => {
    calls += 1;
    return calls === call ? fail() : fetchPage(...question);
  };
};

const lists: Record<string, Fetch> = {
  "Strona po stronie": fetchPage,
  "Pusta lista": async () => ({ data: [], total: 0 }),
  "Lista w drodze": () => new Promise(() => {}),
  "Nieudana lista": failAt(1),
  "Nieudana następna strona": failAt(2),
};

const List = ({ fetch, isRefreshed }: { fetch: Fetch; isRefreshed?: boolean }) => {
  // The initializer runs on the first render only, so the list and its loaded pages survive later
  // renders.
  const [list] = useState(() => new PagedList<Entry, null>({ fetchPage: fetch, pageSize: 10 }));
  useEffect(() => {
    // The second load waits for the first, so with failAt(2) it is the refresh that fails, after
    // records are present.
    list.load(null).then(() => (isRefreshed ? list.load(null) : undefined));
  }, [list, isRefreshed]);
  return (
    <View style={styles.frame}>
      <PagedCards
        list={list}
        renderCard={({ id }) => (
          <RecordCard onPress={() => {}}>
            <Text preset="regularBoldTighter" text={`Wynik badania ${id}`} />
          </RecordCard>
        )}
        onRefresh={() => list.load(null)}
        emptyTx="testResults.emptyListInfo"
      />
    </View>
  );
};

/** Lists of records in their states. */
export const ListsKit = () => (
  <View>
    {Object.entries(lists).map(([title, fetch]) => (
      <KitSection key={title} title={title}>
        <List fetch={fetch} />
      </KitSection>
    ))}
    <KitSection title="Nieudane odświeżenie">
      <List isRefreshed fetch={failAt(2)} />
    </KitSection>
  </View>
);

const styles = StyleSheet.create({ frame: { height: 360, borderWidth: 1, borderColor: palette.lighterGrey } });
