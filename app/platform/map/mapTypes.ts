import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** What a map shows: its centre and how far it reaches, all in degrees. */
export interface MapRegion extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export type MapType = 'standard' | 'satellite' | 'hybrid';

/** A rule in the style format of Google's maps; other maps have their own look. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: Record<string, string>[];
}

/** The camera. A duration of 0 is a jump; all are in milliseconds. */
export interface MapHandle {
  animateToRegion(region: MapRegion, duration?: number): void;
  moveCameraTo(center: Coordinate, zoom: number, duration?: number): void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  initialRegion?: MapRegion | undefined;
  mapType?: MapType;
  customMapStyle?: MapStyleRule[];
  /** The smallest and the largest span in degrees that travellers can zoom to. */
  minDelta?: number;
  maxDelta?: number;
  /** What lies over the edges of the map: the camera keeps what it is to show out of there. */
  mapPadding?: { top: number; right: number; bottom: number; left: number };
  /** Only for those who have allowed the app to know it. */
  showsUserLocation?: boolean;
  showsCompass?: boolean;
  /** Whether two fingers turn and tilt the map. */
  isTurnable?: boolean;
  /** At every frame of a movement. */
  onRegionChange?: ((region: MapRegion) => void) | undefined;
  onRegionChangeComplete?: ((region: MapRegion) => void) | undefined;
  /** The traveller has begun to move the map, which the app's own camera moves don't report. */
  onTouchStart?: (() => void) | undefined;
  onMapReady?: (() => void) | undefined;
  /** On the map itself, not on what is drawn there. */
  onPress?: ((coordinate: Coordinate) => void) | undefined;
  children?: ReactNode;
}

export interface MapPinProps {
  coordinate: Coordinate;
  identifier?: string | undefined;
  /** The point of the view that stands on the coordinate, as fractions of its size; its centre when left out. */
  anchor?: { x: number; y: number } | undefined;
  zIndex?: number | undefined;
  /** Of the callout that a press opens; there is none without a title. */
  title?: string | undefined;
  description?: string | undefined;
  /** Once a press, whatever the map reports of it. */
  onPress?: (() => void) | undefined;
  onCalloutPress?: (() => void) | undefined;
  /** Whether the view is drawn again as it changes. */
  tracksViewChanges?: boolean;
  children?: ReactNode;
}

export interface MapLineProps {
  coordinates: Coordinate[];
  color: string;
  width: number;
  /** Lengths of dashes and gaps; a dash of length 0 is a dot. */
  dashPattern?: number[] | undefined;
  onPress?: (() => void) | undefined;
}

export interface MapDiscProps {
  center: Coordinate;
  /** In metres. */
  radius: number;
  color: string;
}
