import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { Coordinate, MapStyleRule } from '../../../platform/map/mapTypes';

/** The app's maps show their own stops and lines, not the map maker's. */
export const MAP_STYLE: MapStyleRule[] = [
  { featureType: 'poi', elementType: 'labels', stylers: [{ visibility: 'off' }] },
  { featureType: 'transit', stylers: [{ visibility: 'off' }] },
];

export interface MapPolyline {
  coordinates: Coordinate[];
  color: string;
  /** 5 when left out; dotted lines have a width of their own. */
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
  /** Its coordinate when left out: give one to whatever moves, or its open callout closes. */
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
        /** What of the view stands on the coordinate, as fractions of its size. */
        centerPoint?: { x: number; y: number };
        children: ReactNode;
      }
    | { type?: 'image'; source: ImageSourcePropType }
  );
