import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { Coordinate, MapStyleRule } from '../../../platform/map/mapTypes';

/** Hides the map provider's own stops and lines, as the app draws its own. */
export const MAP_STYLE: MapStyleRule[] = [
  { featureType: 'poi', elementType: 'labels', stylers: [{ visibility: 'off' }] },
  { featureType: 'transit', stylers: [{ visibility: 'off' }] },
];

export interface MapPolyline {
  coordinates: Coordinate[];
  color: string;
  /** Defaults to 5. Dotted lines have a fixed width. */
  strokeWidth?: number;
  dotted?: boolean;
  onPress?: () => void;
}

export interface MapCircle {
  coordinate: Coordinate;
  color: string;
  radius: number;
}

interface BaseMapMarker {
  /** Defaults to the coordinate. A marker that moves needs a key, or its open callout closes. */
  key?: string;
  coordinate: Coordinate;
  onPress?: () => void;
  title?: string;
  description?: string | undefined;
  onCalloutPress?: () => void;
  tracksViewChanges?: boolean;
}

export type MapMarker = BaseMapMarker &
  (
    | {
        type: 'marker-with-children';
        zIndex?: number;
        /** The point of the view that lies on the coordinate, as fractions of its size. */
        centerPoint?: { x: number; y: number };
        children: ReactNode;
      }
    | { type?: 'image'; source: ImageSourcePropType }
  );
