import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FacilityDetails } from "app/benefits/facilities/FacilityDetails";
import { FacilityMarker } from "app/components/map/FacilityMarker";
import { MapFacilities } from "app/components/map/MapFacilities";
import { Header } from "app/components/screen/Header";
import {
  DEFAULT_LATITUDE,
  DEFAULT_LATITUDE_DELTA,
  DEFAULT_LONGITUDE,
  DEFAULT_LONGITUDE_DELTA,
} from "app/core/constants";
import type { Facility } from "app/core/entities/search";
import { hasPosition } from "app/core/helpers/hasPosition";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import type { MapHandle } from "app/platform/map";

/** The region around a facility, or around the capital. */
const toRegion = (facility?: Facility) => {
  const { latitude, longitude } = hasPosition(facility?.address)
    ? facility.address
    : { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE };
  return { latitude, longitude, latitudeDelta: DEFAULT_LATITUDE_DELTA, longitudeDelta: DEFAULT_LONGITUDE_DELTA };
};

/** The facilities with primary care on a map. */
export const FacilitiesAndContactMapScreen = observer(function FacilitiesAndContactMapScreen({
  route,
}: ScreenProps<"FacilitiesAndContactMap">) {
  const { POZFacilities } = useStores().stores.facilitiesStore;
  const { top, bottom } = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const [selectedFacility, setSelectedFacility] = useState(route.params?.facility);

  useEffect(() => {
    if (POZFacilities.state !== "ready") POZFacilities.load();
  }, [POZFacilities]);

  const select = (facility: Facility) => {
    setSelectedFacility(facility);
    map.current?.animateToRegion(toRegion(facility));
  };
  return (
    <View style={styles.screen}>
      <MapFacilities
        mapRef={map}
        facilities={POZFacilities.value}
        initialRegion={toRegion(selectedFacility)}
        footer={
          selectedFacility && (
            <View style={[styles.card, { paddingBottom: bottom + spacing.s }]}>
              <FacilityDetails facility={selectedFacility} />
            </View>
          )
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
        <Header headerType="back" onLeftPress={goBack} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background },
  overMap: { position: "absolute", left: 0, right: 0, pointerEvents: "box-none" },
  card: { width: "100%", maxWidth: 600, alignSelf: "center", paddingHorizontal: spacing.s, pointerEvents: "box-none" },
});
