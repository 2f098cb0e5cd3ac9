import type { Ref } from "react";
import NativeMap, { Marker, PROVIDER_GOOGLE } from "react-native-maps";
import { type MapMarkerProps, type MapViewProps, START_ZOOM } from "app/platform/mapTypes";

export type { Coordinates, MapHandle, MapMarkerProps, MapViewProps, Region } from "app/platform/mapTypes";

export function MapView({ initialRegion, mapRef, showsUserLocation, onPress, style, children }: MapViewProps) {
  const { latitude, longitude } = initialRegion;
  return (
    <NativeMap
      ref={mapRef as Ref<NativeMap>}
      provider={PROVIDER_GOOGLE}
      initialCamera={{ center: { latitude, longitude }, zoom: START_ZOOM, heading: 0, pitch: 0 }}
      showsUserLocation={showsUserLocation}
      showsCompass={false}
      showsMyLocationButton={false}
      toolbarEnabled={false}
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
