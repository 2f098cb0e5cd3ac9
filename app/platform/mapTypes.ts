import type { ReactNode, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type Coordinates = { latitude: number; longitude: number };
export type Region = Coordinates & { latitudeDelta: number; longitudeDelta: number };
export type MapHandle = { animateToRegion: (region: Region, duration?: number) => void };

export type MapViewProps = {
  initialRegion: Region;
  mapRef?: Ref<MapHandle>;
  showsUserLocation?: boolean;
  /** A press outside every marker. */
  onPress?: () => void;
  /** Tells whether there are streets under the markers, which need a network and a key. */
  onStreets?: (areThere: boolean) => void;
  /** Tells how near the map has come: one step doubles all distances. */
  onZoom?: (zoom: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type Point = { x: number; y: number };

export type MapMarkerProps = {
  coordinate: Coordinates;
  /** Which point of the marker lies on the place, in parts of its size; the middle without it. */
  anchor?: Point;
  /** Read out in place of the picture. */
  title?: string;
  onPress?: () => void;
  children?: ReactNode;
};

/** The width of the whole world at zoom 0, in points. */
export const TILE = 256;
/** Shows a town's centre, wherever the map starts. */
export const START_ZOOM = 12;
export const MIDDLE: Point = { x: 0.5, y: 0.5 };
