import type { Map as LeafletMap, Marker } from "leaflet";
import { createContext, useContext, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { View } from "react-native";
import { translate } from "app/core/translate";
import { MAP_STYLE } from "app/platform/browser/mapStyle";
import { addTiles } from "app/platform/browser/mapTiles";
import { getPosition, isLocationAllowed } from "app/platform/location";
import { type Coordinates, MIDDLE, type Region, START_ZOOM } from "app/platform/mapTypes";

export type { Coordinates, MapHandle, MapMarkerProps, MapViewProps, Region } from "app/platform/mapTypes";

/** Milliseconds for which a zoom goes on and needs its map, also when the patient has left it meanwhile. */
const ZOOM_TIME = 500;

type ShownMap = { leaflet: typeof import("leaflet"); map: LeafletMap };

const MapContext = createContext<ShownMap | null>(null);

const toPair = ({ latitude, longitude }: Coordinates): [number, number] => [latitude, longitude];

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): [number, number][] => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];

const showPosition = async ({ leaflet, map }: ShownMap) => {
  if (!(await isLocationAllowed())) return;
  const place = toPair(await getPosition());
  leaflet.circleMarker(place, { radius: 8, color: "#fff", weight: 3, fillColor: "#1a73e8", fillOpacity: 1 }).addTo(map);
};

export const MapView: typeof import("./map").MapView = ({
  initialRegion,
  mapRef,
  showsUserLocation,
  onPress,
  onStreets,
  onZoom,
  style,
  children,
}) => {
  const place = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState<ShownMap | null>(null);
  const press = useEffectEvent(() => onPress?.());
  const reportStreets = useEffectEvent((areThere: boolean) => onStreets?.(areThere));
  const reportZoom = useEffectEvent((zoom: number) => onZoom?.(zoom));

  const start = useEffectEvent(async (element: HTMLElement, isStillWanted: () => boolean) => {
    const { default: leaflet } = await import("leaflet");
    if (!isStillWanted()) return undefined;
    const map = leaflet
      .map(element, { zoomControl: false, minZoom: 5, maxZoom: 19 })
      .setView(toPair(initialRegion), START_ZOOM);
    map.attributionControl.setPrefix(false);
    map.on("click", () => press());
    map.on("zoomend", () => reportZoom(map.getZoom()));
    setShown({ leaflet, map });
    addTiles(leaflet, map).then(
      (areThere) => reportStreets(areThere),
      () => reportStreets(false),
    );
    if (showsUserLocation) showPosition({ leaflet, map }).catch(() => undefined);
    return map;
  });

  useEffect(() => {
    let isWanted = true;
    const started = place.current ? start(place.current, () => isWanted) : undefined;
    return () => {
      isWanted = false;
      started?.then((map) => map && setTimeout(() => map.remove(), ZOOM_TIME));
    };
  }, []);

  useImperativeHandle(
    mapRef,
    () => ({
      animateToRegion: (region, duration = 500) => {
        shown?.map.flyToBounds(toBounds(region), { duration: duration / 1000 });
      },
    }),
    [shown],
  );

  return (
    <View style={[{ flex: 1 }, style]}>
      <style>{MAP_STYLE}</style>
      <section ref={place} aria-label={translate("map.title")} style={{ flex: 1 }} />
      {shown && <MapContext value={shown}>{children}</MapContext>}
    </View>
  );
};

export const MapMarker: typeof import("./map").MapMarker = ({
  coordinate,
  anchor = MIDDLE,
  title,
  onPress,
  children,
}) => {
  const shown = useContext(MapContext);
  const [element] = useState(() => document.createElement("div"));
  const marker = useRef<Marker>(undefined);
  const press = useEffectEvent(() => onPress?.());
  const { latitude, longitude } = coordinate;

  useEffect(() => {
    if (!shown) return undefined;
    const { leaflet, map } = shown;
    const icon = leaflet.divIcon({ html: element, className: "", iconSize: undefined });
    marker.current = leaflet
      .marker([latitude, longitude], { icon, title })
      .on("click", () => press())
      .addTo(map);
    return () => {
      marker.current?.remove();
    };
  }, [shown, element, latitude, longitude, title]);

  return createPortal(
    <div
      style={{
        position: "absolute",
        width: "max-content",
        transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`,
      }}
    >
      {children}
    </div>,
    element,
  );
};
