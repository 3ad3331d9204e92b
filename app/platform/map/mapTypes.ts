import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** The visible area: centre and size, in degrees. */
export interface MapRegion extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export type MapType = 'standard' | 'satellite' | 'hybrid';

/** A style rule for Google's maps. Other maps ignore it. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: Record<string, string>[];
}

/** Moves the camera. Durations are in milliseconds; 0 jumps. */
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
  /** Width of the edges covered by other content. The camera keeps its target out of them. */
  mapPadding?: { top: number; right: number; bottom: number; left: number };
  /** Needs the traveller's permission. */
  showsUserLocation?: boolean;
  showsCompass?: boolean;
  /** Whether the traveller can rotate and tilt the map. */
  isTurnable?: boolean;
  /** Called continuously during a movement. */
  onRegionChange?: ((region: MapRegion) => void) | undefined;
  onRegionChangeComplete?: ((region: MapRegion) => void) | undefined;
  /** Called when the traveller starts to move the map, not when the app moves the camera. */
  onTouchStart?: (() => void) | undefined;
  onMapReady?: (() => void) | undefined;
  /** Called for presses on the map itself, not on pins or lines. */
  onPress?: ((coordinate: Coordinate) => void) | undefined;
  children?: ReactNode;
}

export interface MapPinProps {
  coordinate: Coordinate;
  identifier?: string | undefined;
  /** The point of the view that lies on the coordinate, as fractions of its size. The default is its centre. */
  anchor?: { x: number; y: number } | undefined;
  zIndex?: number | undefined;
  /** Title of the callout that opens on a press. Without a title there is no callout. */
  title?: string | undefined;
  description?: string | undefined;
  /** Called once per press, even if the map reports several events. */
  onPress?: (() => void) | undefined;
  onCalloutPress?: (() => void) | undefined;
  /** Whether the pin is redrawn when its view changes. */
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
