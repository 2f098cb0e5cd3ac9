import { createContext, useContext } from "react";
import { type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";
import { ListItemSearchHint } from "app/components/lists/ListItemSearchHint";
import { IsListedContext } from "app/components/map/PlacesWithoutMap";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Facility } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { fontSize } from "app/core/theme/fontSize";
import { typography } from "app/core/theme/typography";
import { MapMarker } from "app/platform/map";

type FacilityOnMap = Pick<Facility, "id" | "title" | "subtitle" | "isSelected"> & {
  address: Pick<Facility["address"], "latitude" | "longitude">;
};

type FacilityMarkerProps<Place extends FacilityOnMap> = {
  facility: Place;
  icon?: Icons;
  /** Its width and height don't count. */
  iconStyle?: StyleProp<ImageStyle>;
  onPressMarker?: (facility: Place) => void;
};

/** Of the facilities whose pins alone are shown. */
export const CoveredNamesContext = createContext<ReadonlySet<number>>(new Set());

const CENTRE = { x: 0.5, y: 0.5 };

/** A pin with the facility's name under it. */
export const FacilityMarker = <Place extends FacilityOnMap>({
  facility,
  icon = Icons.FACILITY_PIN,
  iconStyle,
  onPressMarker,
}: FacilityMarkerProps<Place>) => {
  const isListed = useContext(IsListedContext);
  const isNameCovered = useContext(CoveredNamesContext).has(facility.id);
  const press = () => onPressMarker?.(facility);
  if (isListed) return <ListItemSearchHint item={facility} onPress={press} />;
  const { latitude = 0, longitude = 0 } = facility.address;
  return (
    <MapMarker coordinate={{ latitude, longitude }} anchor={CENTRE} title={facility.title} onPress={press}>
      <View style={styles.marker}>
        <Icon icon={icon} size={45} style={iconStyle} />
        <Text text={facility.title} style={[styles.title, isNameCovered && styles.covered]} />
      </View>
    </MapMarker>
  );
};

const styles = StyleSheet.create({
  marker: { width: 100, alignItems: "center" },
  title: { fontFamily: typography.bold, fontSize: fontSize.small, lineHeight: 18, textAlign: "center" },
  // Keeps its room, so that the pin stays on its place.
  covered: { opacity: 0 },
});
