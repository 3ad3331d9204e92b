import { memo } from 'react';
import { Image } from 'react-native';
import { MapPin } from '../../../platform/map/MapView';
import type { MapMarker } from '../../../travel/map/drawing/mapShapes';

/** A marker as the map of this platform wants it. */
export const PlatformSpecificMarker = memo(({ marker }: { marker: MapMarker }) => {
  const { coordinate, title, description, onPress, onCalloutPress, tracksViewChanges = false } = marker;
  const shared = { coordinate, title, description, onPress, onCalloutPress, tracksViewChanges };
  return marker.type === 'marker-with-children' ? (
    <MapPin {...shared} anchor={marker.centerPoint} zIndex={marker.zIndex}>
      {marker.children}
    </MapPin>
  ) : (
    <MapPin {...shared}>
      <Image source={marker.source} />
    </MapPin>
  );
});
