import { observer } from "mobx-react-lite";
import type { Personnel } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { sortPersonnelByFullName } from "app/core/helpers/lists";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ListItemFilterPersonnel } from "app/search/components/ListItemFilterPersonnel";
import { PickerScreen } from "app/search/pickers/PickerScreen";

type DoctorRowProps = { item: Personnel; onItemPress: (item: Personnel) => void };

const DoctorRow = (row: DoctorRowProps) => {
  const { openProfile } = useStores().stores.filterStore;
  return <ListItemFilterPersonnel {...row} navigateCallback={() => openProfile(row.item.id)} />;
};

/** All doctors who offer the service. */
export const FiltersSearchPersonnelScreen = observer(function FiltersSearchPersonnelScreen(
  screen: ScreenProps<"FiltersSearchPersonnel">,
) {
  const { catalogueSearchStore, filterStore } = useStores().stores;
  return (
    <PickerScreen
      screen={screen}
      titleTx="search.doctor"
      placeholderTx="search.searchDoctor"
      Row={DoctorRow}
      rules={{
        kind: Filters.PERSONNEL,
        list: catalogueSearchStore.searchPersonnel,
        find: catalogueSearchStore.getSearchPersonnel,
        isBestMatchFirst: true,
        anyItem: { id: 0, title: translate("search.any_personnel") },
        sort: sortPersonnelByFullName,
        wordsOf: ({ title }: Personnel) => title,
      }}
      widenings={[
        {
          isOffered: !filterStore.isAnyOf(Filters.LOCATION),
          questionTx: "search.searchPersonnelAnyLocation",
          value: translate("search.any_location"),
          widen: () => filterStore.replace({ location: [] }),
        },
        {
          isOffered: !filterStore.isAnyOf(Filters.FACILITIES),
          questionTx: "search.searchPersonnelAnyFacilities",
          value: translate("search.any_facilities"),
          widen: () => filterStore.replace({ facilities: [] }),
        },
      ]}
    />
  );
});
