import { Fragment, type ReactElement, type ReactNode, useMemo, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { CoveredNamesContext } from "app/components/map/FacilityMarker";
import { findCoveredNames } from "app/components/map/findCoveredNames";
import { PlacesWithoutMap } from "app/components/map/PlacesWithoutMap";
import type { Facility } from "app/core/entities/search";
import { hasPosition } from "app/core/helpers/hasPosition";
import { MapView, type MapViewProps } from "app/platform/map";
import { START_ZOOM } from "app/platform/mapTypes";

type Place = Pick<Facility, "id" | "address">;

type MapFacilitiesProps<Item extends Place> = Omit<MapViewProps, "children" | "onStreets" | "onZoom"> & {
  facilities: Item[];
  renderMarkerItem: (facility: Item) => ReactElement;
  /** Lies over the bottom of the map. */
  footer?: ReactNode;
};

/** A map that fills its parent, with a marker for every facility whose position is known. */
export const MapFacilities = <Item extends Place>({
  facilities,
  renderMarkerItem,
  footer,
  ...map
}: MapFacilitiesProps<Item>) => {
  const [hasStreets, setHasStreets] = useState(true);
  const { fontScale } = useWindowDimensions();
  const [zoom, setZoom] = useState(START_ZOOM);
  const coveredNames = useMemo(() => findCoveredNames(facilities, zoom, fontScale), [facilities, zoom, fontScale]);
  const markers = facilities
    .filter(({ address }) => hasPosition(address))
    .map((facility) => <Fragment key={facility.id}>{renderMarkerItem(facility)}</Fragment>);
  return (
    <View style={styles.fill}>
      <MapView {...map} onStreets={setHasStreets} onZoom={setZoom}>
        <CoveredNamesContext value={coveredNames}>{markers}</CoveredNamesContext>
      </MapView>
      <View style={styles.overMap}>
        {footer}
        {!hasStreets && markers.length > 0 && <PlacesWithoutMap>{markers}</PlacesWithoutMap>}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overMap: { position: "absolute", bottom: 0, left: 0, right: 0, pointerEvents: "box-none" },
});
