import type { ReactNode } from 'react';
import { MapPin } from '../../../platform/map/MapView';
import type { Coordinate } from '../../../platform/map/mapTypes';

interface BaseMarkerProps {
  identifier: string;
  coordinate: Coordinate;
  onPress: () => void;
  children: ReactNode;
}

/** A custom marker on the map that can be pressed. */
export const BaseMarker = (props: BaseMarkerProps) => <MapPin {...props} />;
