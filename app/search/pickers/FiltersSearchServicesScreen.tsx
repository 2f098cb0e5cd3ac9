/*
 * Shows a searchable list of services under headings and hands the pressed one to the filter
 * store. A local store, made once per mount, turns the catalogue's shared list and the typed text
 * into rows, and also feeds the header and the link at the foot that widens the search. On mount
 * the shared list is reset before the first search runs. A press goes through choose, which opens
 * the visit search unless the filter store turns the service down.
 */
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { Screen } from "app/components/screen/Screen";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import type { Service } from "app/core/entities/search";
import { goBack, navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ListItemFilterFooter } from "app/search/components/ListItemFilterFooter";
import { FiltersSearchServicesLocalStore } from "app/search/pickers/FiltersSearchServicesLocalStore";
import { FiltersSearchServicesScreenHeader } from "app/search/pickers/FiltersSearchServicesScreenHeader";
import { FoundList } from "app/search/pickers/FoundList";
import { ListItemFilterServices } from "app/search/pickers/ListItemFilterServices";

/** Finds a service among all that there are. Choosing one starts the visit search with it. */
export const FiltersSearchServicesScreen = observer(function FiltersSearchServicesScreen({
  route,
}: ScreenProps<"FiltersSearchServices">) {
  const { catalogueSearchStore, filterStore } = useStores().stores;
  const { searchServices } = catalogueSearchStore;
  // Made on the first render and kept, so route params that change later don't reach it.
  const [local] = useState(() => new FiltersSearchServicesLocalStore(catalogueSearchStore, route.params));
  const { rows, typed, widening } = local;
  const approvedIds = route.params?.triageApprovedServiceIds;

  // The list belongs to the catalogue store and outlives this screen, so rows of an earlier visit
  // are reset first; resetting after searchNow could undo the search just begun.
  useEffect(() => {
    searchServices.reset();
    typed.searchNow();
    return typed.drop;
  }, [searchServices, typed]);

  const choose = useCallback(
    (service: Service) => {
      // The questions that some services ask first take the place of this screen.
      if (service.requiresTriage) goBack();
      // A falsy answer ends the choice here, with the popup left as it is and no move to the visit
      // search.
      if (!filterStore.chooseService(service, approvedIds)) return;
      filterStore.setFiltersPopup("");
      navigate("FiltersSearch", { accountId: filterStore.patient?.id, fromAddService: false });
    },
    [filterStore, approvedIds],
  );
  // The useCallback within the JSX is a hook too, so no early return may be put above it. Rows are
  // heading strings or services, told apart by typeof both for the key and for the drawing.
  return (
    <Screen
      unsafe
      headerOptions={{
        fixed: true,
        headerTx: "search.service",
        onLeftPress: goBack,
        rightText: translate("search.clear"),
        rightButtonHidden: !local.selectedServiceMethod,
        onRightPress: local.clear,
      }}
    >
      <FoundList
        list={searchServices}
        typed={typed}
        data={rows}
        keyExtractor={(row) => (typeof row === "string" ? row : String(row.id))}
        renderItem={useCallback(
          ({ item }: { item: string | Service }) =>
            typeof item === "string" ? (
              <Heading preset="section" text={item} style={styles.initial} />
            ) : (
              <ListItemFilterServices item={item} onItemPress={choose} />
            ),
          [choose],
        )}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={<FiltersSearchServicesScreenHeader local={local} />}
      >
        <ListItemFilterFooter
          showLink={Boolean(widening)}
          text={translate("search.searchAnyService")}
          textLink={`${translate("search.changeTo")} ${widening?.value}`}
          onPressLink={widening?.widen}
        />
      </FoundList>
    </Screen>
  );
});

/**
 * Stands outside the screen because a component defined anew on each render would have its
 * separators unmounted and mounted again.
 */
const Line = () => <Separator color={palette.lighterGrey} />;

const styles = StyleSheet.create({ initial: { paddingTop: spacing.s } });
