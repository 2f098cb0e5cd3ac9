import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { type FlatList, Keyboard, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FacilityMarker } from "app/components/map/FacilityMarker";
import { MapFacilities } from "app/components/map/MapFacilities";
import { MapSearch } from "app/components/map/MapSearch";
import type { Facility, FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import type { Position } from "app/core/helpers/distance";
import { hasPosition } from "app/core/helpers/hasPosition";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import type { MapHandle } from "app/platform/map";
import { ListFilters } from "app/search/components/ListFilters";
import { offerChange } from "app/search/components/offerChange";
import { anyText } from "app/search/filters/anyText";
import { HiddenFacilitiesHint } from "app/search/pickers/HiddenFacilitiesHint";
import { MyLocationButton } from "app/search/pickers/MyLocationButton";
import { getFirstRegion, getRegionAround } from "app/search/pickers/mapRegions";

/**
 * The facilities of the visit search on a map. What is chosen here counts at once. The keyboard may cover the map, so
 * that this keeps its place.
 */
export const FiltersSearchMapScreen = observer(function FiltersSearchMapScreen({
  route,
}: ScreenProps<"FiltersSearchMap">) {
  const { stores } = useStores();
  const { catalogueSearchStore, filterStore } = stores;
  const facilities = filterStore.badgesOf(Filters.FACILITIES);
  const selectedCount = filterStore.selectedOf(Filters.FACILITIES).length;
  const { top, bottom } = useSafeAreaInsets();
  const strip = useRef<FlatList<FilterBadge>>(null);
  const map = useRef<MapHandle>(null);
  const [areHintsShown, setAreHintsShown] = useState(false);
  const [firstRegion] = useState(() => getFirstRegion(filterStore));
  const isOverSlots = Boolean(route.params?.fromScheduleScreen);
  const search = isOverSlots ? filterStore.findSlots : filterStore.countSlots;

  const hideHints = () => {
    Keyboard.dismiss();
    setAreHintsShown(false);
  };
  const showPlace = (place: Partial<Position>) => {
    if (hasPosition(place)) map.current?.animateToRegion(getRegionAround(place));
  };

  const choose = (badge: FilterBadge) => {
    const facility = facilities.find(({ id }) => id === badge.id);
    if (facility && !facility.isSelected) showPlace(facility.address);
    if (badge.isDisabled) offerChange(stores, badge, Filters.FACILITIES, isOverSlots);
    else filterStore.pressOnMap(badge, search);
  };
  /** Brings the badge into view, with the one before it. */
  const pressMarker = (facility: Facility) => {
    strip.current?.scrollToIndex({ index: facilities.indexOf(facility), animated: true });
    choose(facility);
  };
  const pressHint = (facility: Facility) => {
    hideHints();
    showPlace(facility.address);
  };
  return (
    <View style={styles.screen}>
      <View style={styles.map}>
        <MapFacilities
          mapRef={map}
          facilities={facilities}
          initialRegion={firstRegion}
          showsUserLocation
          onPress={hideHints}
          footer={<MyLocationButton onFound={showPlace} />}
          renderMarkerItem={(facility) => (
            <FacilityMarker
              facility={facility}
              iconStyle={facility.isSelected ? styles.chosenPin : styles.pin}
              onPressMarker={pressMarker}
            />
          )}
        />
        <View style={[styles.overMap, { top }]}>
          <MapSearch
            hints={catalogueSearchStore.mapSearchedFacilities}
            isReady={catalogueSearchStore.mapHints.isReady}
            areHintsShown={areHintsShown}
            onFocus={() => setAreHintsShown(true)}
            onSearch={catalogueSearchStore.getMapFacilitiesHints}
            onPressHint={pressHint}
          >
            <HiddenFacilitiesHint search={search} />
          </MapSearch>
        </View>
      </View>
      <View style={{ paddingBottom: bottom + spacing.xs }}>
        <ListFilters
          isOrdered
          flatListRef={strip}
          {...(selectedCount > 0
            ? {
                label: "search.selectedFacilities",
                txOptions: { selectedFacilitiesCount: selectedCount },
              }
            : { label: "search.facilities" })}
          filterArray={facilities}
          anyOptionText={anyText(Filters.FACILITIES)}
          isAny={filterStore.isAnyOf(Filters.FACILITIES)}
          onPressFilter={choose}
          onPressDisabled={choose}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background },
  map: { flex: 1 },
  pin: { tintColor: color.primary },
  chosenPin: { tintColor: color.secondary },
  overMap: { position: "absolute", bottom: 0, left: 0, right: 0, pointerEvents: "box-none" },
});
