import { observer } from "mobx-react-lite";
import type { Facility } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { sortByKeyText } from "app/core/helpers/lists";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ListItemFilterFacilities } from "app/search/components/ListItemFilterFacilities";
import { PickerScreen } from "app/search/pickers/PickerScreen";

const NO_ADDRESS = { street: "", local1: "", local2: "", postal: "", city: "" };

/** All facilities where the service can be had. */
export const FiltersSearchFacilitiesScreen = observer(function FiltersSearchFacilitiesScreen(
  screen: ScreenProps<"FiltersSearchFacilities">,
) {
  const { catalogueSearchStore, filterStore } = useStores().stores;
  return (
    <PickerScreen
      screen={screen}
      titleTx="search.facilities"
      isCounting
      placeholderTx="search.searchFacilities"
      Row={ListItemFilterFacilities}
      rules={{
        kind: Filters.FACILITIES,
        list: catalogueSearchStore.searchFacilities,
        find: catalogueSearchStore.getSearchFacilities,
        anyItem: { id: 0, name: translate("search.any_facilities"), title: "", address: NO_ADDRESS },
        sort: (facilities) => sortByKeyText(facilities, "name"),
        wordsOf: ({ name, address }: Facility) => `${name} ${address.street} ${address.city}`,
      }}
      widenings={[
        {
          isOffered: !filterStore.isAnyOf(Filters.LOCATION) || !filterStore.isAnyOf(Filters.PERSONNEL),
          questionTx: "search.searchFacilitiesAnyLocationAnyPersonnel",
          value: [translate("search.any_location"), translate("common.and"), translate("search.any_personnel")].join(
            " ",
          ),
          widen: () => filterStore.replace({ location: [], personnel: [] }),
        },
      ]}
    />
  );
});
