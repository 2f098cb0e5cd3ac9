import { type Ref, useEffect, useEffectEvent, useRef } from "react";
import { useWindowDimensions } from "react-native";
import NativeMap, { Marker, type MapMarker as NativeMarker, PROVIDER_GOOGLE } from "react-native-maps";
import { isAndroid } from "app/platform/flags";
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

/** Milliseconds in which a marker's picture has surely come. */
const PICTURE_TIME = 500;

/** Android shows a picture that it has taken of the marker, and takes no other by itself once the first one is there. */
export function MapMarker({ title, ...marker }: MapMarkerProps) {
  const native = useRef<NativeMarker>(null);
  useEffect(() => {
    if (!isAndroid) return;
    const redraw = () => native.current?.redraw();
    redraw();
    const timer = setTimeout(redraw, PICTURE_TIME);
    return () => clearTimeout(timer);
  });
  return <Marker ref={native} {...marker} accessibilityLabel={title} />;
}
