import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FacilityDetails } from "app/benefits/facilities/FacilityDetails";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { FacilityMarker } from "app/components/map/FacilityMarker";
import { MapFacilities } from "app/components/map/MapFacilities";
import { MapSearch } from "app/components/map/MapSearch";
import { column } from "app/components/screen/pageContent";
import {
  DEFAULT_LATITUDE,
  DEFAULT_LATITUDE_DELTA,
  DEFAULT_LONGITUDE,
  DEFAULT_LONGITUDE_DELTA,
} from "app/core/constants";
import type { Facility } from "app/core/entities/search";
import { hasPosition } from "app/core/helpers/hasPosition";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { SHADOW_BIG } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { animateNextLayout } from "app/platform/layoutAnimation";
import type { MapHandle } from "app/platform/map";

/** The region around a facility, or around the capital. */
const toRegion = (facility?: Facility) => {
  const { latitude, longitude } = hasPosition(facility?.address)
    ? facility.address
    : { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE };
  return { latitude, longitude, latitudeDelta: DEFAULT_LATITUDE_DELTA, longitudeDelta: DEFAULT_LONGITUDE_DELTA };
};

/** Every facility on a map. The keyboard may cover it, so that the map keeps its place. */
export const FacilitiesAndContactMapScreen = observer(function FacilitiesAndContactMapScreen({
  route,
}: ScreenProps<"FacilitiesAndContactMap">) {
  const { allFacilities, getFacilitiesBySearch, searchedFacilities } = useStores().stores.facilitiesStore;
  const { top, bottom } = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const [selectedFacility, setSelectedFacility] = useState(route.params?.facility);
  const [areHintsShown, setAreHintsShown] = useState(false);

  useEffect(() => {
    if (allFacilities.state !== "ready") allFacilities.load();
  }, [allFacilities]);

  const hideHints = () => {
    Keyboard.dismiss();
    setAreHintsShown(false);
  };
  const select = (facility: Facility) => {
    hideHints();
    animateNextLayout();
    setSelectedFacility(facility);
    map.current?.animateToRegion(toRegion(facility));
  };
  const pressHint = (facility: Facility) => {
    if (hasPosition(facility.address)) select(facility);
    else hideHints();
  };
  return (
    <View style={styles.screen}>
      <MapFacilities
        mapRef={map}
        facilities={allFacilities.value}
        initialRegion={toRegion(selectedFacility)}
        onPress={hideHints}
        footer={
          <View style={[styles.footer, { paddingBottom: bottom + spacing.s }]}>
            {allFacilities.state === "failed" && <FailedLoad onRetry={allFacilities.load} style={styles.failure} />}
            {selectedFacility && <FacilityDetails facility={selectedFacility} onlyAddress />}
          </View>
        }
        renderMarkerItem={(facility) => (
          <FacilityMarker
            facility={facility}
            iconStyle={{ tintColor: facility.id === selectedFacility?.id ? color.secondary : color.primary }}
            onPressMarker={select}
          />
        )}
      />
      <View style={[styles.overMap, { top }]}>
        <MapSearch
          hints={searchedFacilities.items}
          isReady={searchedFacilities.isReady}
          areHintsShown={areHintsShown}
          onFocus={() => setAreHintsShown(true)}
          onSearch={getFacilitiesBySearch}
          onPressHint={pressHint}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background },
  overMap: { position: "absolute", bottom: 0, left: 0, right: 0, pointerEvents: "box-none" },
  footer: { ...column, gap: spacing.s, paddingHorizontal: spacing.s, pointerEvents: "box-none" },
  failure: { ...SHADOW_BIG, padding: spacing.s, borderRadius: rounding.xs, backgroundColor: palette.white },
});
