import { type Ref, useEffect, useEffectEvent, useRef } from "react";
import { useWindowDimensions } from "react-native";
import NativeMap, { Marker, PROVIDER_GOOGLE } from "react-native-maps";
import { type MapMarkerProps, type MapViewProps, START_ZOOM, TILE } from "app/platform/mapTypes";

export type { MapHandle, MapMarkerProps, MapViewProps } from "app/platform/mapTypes";

/** The map tells when it is drawn, but not that it never will be. */
const PATIENCE = 8000;

export function MapView({
  initialRegion,
  mapRef,
  showsUserLocation,
  onPress,
  onStreets,
  onZoom,
  style,
  children,
}: MapViewProps) {
  const { latitude, longitude } = initialRegion;
  const { width } = useWindowDimensions();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const giveUp = useEffectEvent(() => onStreets?.(false));

  useEffect(() => {
    timer.current = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer.current);
  }, []);

  const reportStreets = () => {
    clearTimeout(timer.current);
    onStreets?.(true);
  };

  return (
    <NativeMap
      ref={mapRef as Ref<NativeMap>}
      provider={PROVIDER_GOOGLE}
      initialCamera={{ center: { latitude, longitude }, zoom: START_ZOOM, heading: 0, pitch: 0 }}
      showsUserLocation={showsUserLocation}
      showsCompass={false}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onMapLoaded={reportStreets}
      onRegionChangeComplete={({ longitudeDelta }) => onZoom?.(Math.log2((360 * width) / (TILE * longitudeDelta)))}
      onPress={({ nativeEvent }) => nativeEvent.action !== "marker-press" && onPress?.()}
      style={[{ flex: 1 }, style]}
    >
      {children}
    </NativeMap>
  );
}

export function MapMarker({ title, ...marker }: MapMarkerProps) {
  return <Marker {...marker} accessibilityLabel={title} />;
}
