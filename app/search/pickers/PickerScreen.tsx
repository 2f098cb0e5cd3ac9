/*
 * Lets the patient pick a value of one kind from a searchable list, with the rules telling the
 * kinds apart. The choice is a draft in a local store, and the filter store receives it on the way
 * out, through the button, the arrow or the device's way back. Opening resets the list and then
 * searches. A widening goes the other way: it changes another filter at once, while the picker
 * stays open, and searches again.
 */
import { observer } from "mobx-react-lite";
import { type ComponentType, type ReactElement, useCallback, useEffect, useRef, useState } from "react";
import { type FlatList, StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { TextFieldSearch } from "app/components/fields/TextFieldSearch";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { trackEvent } from "app/core/analytics";
import type { FilterLists } from "app/core/entities/search";
import { labelWithCounting } from "app/core/helpers/texts";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ListItemFilterFooter } from "app/search/components/ListItemFilterFooter";
import { ListItemFilterHeader } from "app/search/components/ListItemFilterHeader";
import { FoundList } from "app/search/pickers/FoundList";
import { type Picked, type PickedKind, PickerLocalStore, type PickerRules } from "app/search/pickers/PickerLocalStore";

/** Another filter can be given a value with which there is more to find. */
export type Widening = { isOffered: boolean; questionTx: TxKey; value: string; widen: () => unknown };

/**
 * The local store keeps the rules of the first render, while the screen reads list and kind from
 * the current ones, so a caller must not switch either while the picker is mounted.
 */
type PickerScreenProps<Kind extends PickedKind> = {
  screen: ScreenProps<"FiltersSearchLocation" | "FiltersSearchFacilities" | "FiltersSearchPersonnel">;
  rules: PickerRules<Kind>;
  titleTx: TxKey;
  /** Tells in the title how many are chosen. */
  isCounting?: boolean;
  placeholderTx: TxKey;
  /**
   * Should be a component defined once: one made anew on each render would remount the rows.
   */
  Row: ComponentType<{ item: Picked<Kind>; onItemPress: (item: Picked<Kind>) => void }>;
  /**
   * Order matters, as the footer has room for the first two that are offered.
   */
  widenings: Widening[];
  /** What else is given up for a new choice. */
  displaced?: Partial<FilterLists>;
};

/** Finds and chooses one value of a kind among all that there are. */
export const PickerScreen = observer(function PickerScreen({
  screen: { navigation },
  rules,
  titleTx,
  isCounting,
  placeholderTx,
  Row,
  widenings,
  displaced,
}: PickerScreenProps<PickedKind>) {
  const { filterStore } = useStores().stores;
  // Copies the current choice into a draft, so ticking rows doesn't touch the filter store yet.
  const [local] = useState(() => new PickerLocalStore(rules, filterStore));
  const rows = useRef<FlatList<Picked<PickedKind>>>(null);
  const { list, kind } = rules;
  // selectItem can be taken off the store because its methods are bound automatically; the same
  // goes for stop and clear below.
  const { combinedArray, isAnyItemSelected, selectedArray, selectItem, typed } = local;

  // Rows left from an earlier visit go before the new search starts. The cleanup drops the pending
  // typed search and cancels the timer that hides the hint.
  useEffect(() => {
    list.reset();
    local.typed.searchNow();
    return local.stop;
  }, [list, local]);

  // An unchanged draft leaves the filter store alone, so looking in and leaving resets nothing.
  // The picked kind is spread last and wins over displaced: a town picked with displaced {
  // facilities: [] } gives { facilities: [], location: [town] }. A draft for any value goes in as
  // an empty list.
  const apply = () => {
    if (!local.isChanged) return;
    filterStore.setFiltersPopup("");
    filterStore.replace({ ...displaced, [kind]: selectedArray });
  };
  // The choice must be applied before navigating, because the beforeRemove listener acts on going
  // back and not on other actions.
  const submit = () => {
    apply();
    navigate("FiltersSearch", { accountId: filterStore.patient?.id, fromAddService: false });
  };
  // The device's own ways back count like the arrow.
  useEffect(() => navigation.addListener("beforeRemove", ({ data }) => isGoingBack(data.action.type) && apply()));

  // The filter is changed before searchNow so that the search starts after the change has begun;
  // the change itself isn't awaited. Scrolling to the top brings the hint into view, which is the
  // list's header. A second widening soon after restarts the hint's timer.
  const widen = ({ value, widen: change }: Widening) => {
    local.showChange(value);
    change();
    typed.searchNow();
    rows.current?.scrollToOffset({ offset: 0, animated: false });
    trackEvent("change_to_any_filter");
  };
  // With offered flags false, true, true, the second and third widenings become first and second.
  // Either may be undefined, and then its link isn't shown.
  const [first, second] = widenings.filter(({ isOffered }) => isOffered);
  // Clear stays available while the row for any value is ticked, and hides once neither that row
  // nor a value is. The useCallback in the JSX is a hook, so nothing may return before it.
  return (
    <Screen
      unsafe
      headerOptions={{
        fixed: true,
        headerTx: titleTx,
        headerText: labelWithCounting(translate(titleTx), !isCounting, selectedArray.length),
        onLeftPress: submit,
        rightText: translate("search.clear"),
        rightButtonHidden: !isAnyItemSelected && selectedArray.length === 0,
        onRightPress: local.clear,
      }}
    >
      <View style={styles.search}>
        <TextFieldSearch
          value={typed.inputText}
          placeholderTx={placeholderTx}
          withFloatingPlaceholder={false}
          onChangeText={local.setInputText}
          clearOnPress={local.clearInputText}
        />
      </View>
      <FoundList
        ref={rows}
        list={list}
        typed={typed}
        data={combinedArray}
        keyExtractor={({ id }) => String(id)}
        renderItem={useCallback(
          ({ item }: { item: Picked<PickedKind> }) => <Row item={item} onItemPress={selectItem} />,
          [Row, selectItem],
        )}
        ListHeaderComponent={
          <ListItemFilterHeader
            show={local.changedTo !== ""}
            text={`${translate("search.changedTo")} ${local.changedTo}`}
          />
        }
      >
        <ListItemFilterFooter
          showLink={Boolean(first)}
          text={translate(first?.questionTx)}
          textLink={`${translate("search.changeTo")} ${first?.value}`}
          onPressLink={() => widen(first)}
          showSecondLink={Boolean(second)}
          textSecond={translate(second?.questionTx)}
          textSecondLink={`${translate("search.changeTo")} ${second?.value}`}
          onPressSecondLink={() => widen(second)}
        />
      </FoundList>
      <View style={pageContent}>
        <Button tx="common.select" onPress={submit} />
      </View>
    </Screen>
  );
}) as <Kind extends PickedKind>(props: PickerScreenProps<Kind>) => ReactElement;

/**
 * The action types of React Navigation for going back. Others, such as NAVIGATE, don't match, so
 * leaving by them applies nothing here.
 */
const isGoingBack = (action: string) => ["GO_BACK", "POP"].includes(action);

const styles = StyleSheet.create({
  search: { ...pageContent, paddingBottom: 0 },
});
