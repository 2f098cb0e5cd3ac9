import { observer } from "mobx-react-lite";
import type { Localization } from "app/core/entities/search";
import { Filters, Fund } from "app/core/enums";
import { sortByKeyText } from "app/core/helpers/lists";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ListItemFilterLocation } from "app/search/components/ListItemFilterLocation";
import { displacedBy } from "app/search/filters/rules";
import { PickerScreen } from "app/search/pickers/PickerScreen";

const isPackage = ({ payerType }: { payerType?: Fund }) => payerType === Fund.ABO;

/** All towns where the service can be had. */
export const FiltersSearchLocationScreen = observer(function FiltersSearchLocationScreen(
  screen: ScreenProps<"FiltersSearchLocation">,
) {
  const { authStore, catalogueSearchStore, filterStore } = useStores().stores;
  return (
    <PickerScreen
      screen={screen}
      titleTx="search.location"
      placeholderTx="search.searchLocation"
      Row={ListItemFilterLocation}
      rules={{
        kind: Filters.LOCATION,
        list: catalogueSearchStore.searchLocation,
        find: catalogueSearchStore.getSearchLocations,
        isBestMatchFirst: true,
        anyItem: { id: 0, name: "", title: translate("search.any_location") },
        sort: (towns) => sortByKeyText(towns, "name"),
        wordsOf: ({ title }: Localization) => title,
      }}
      widenings={[
        {
          isOffered:
            Boolean(authStore.rightsOf(authStore.user?.id, {}).contracts?.some(({ type }) => type === Fund.ABO)) &&
            filterStore.badgesOf(Filters.PAYERS).some(isPackage) &&
            filterStore.selectedOf(Filters.PAYERS).some((payer) => !isPackage(payer)),
          questionTx: "search.searchAnyPayers",
          value: translate("search.businessPackage"),
          widen: () => filterStore.replace({ payers: filterStore.badgesOf(Filters.PAYERS).filter(isPackage) }),
        },
      ]}
      displaced={displacedBy(Filters.LOCATION)}
    />
  );
});
