/*
 * Turns a marker's data into a pin that shows either the marker's own children or a picture.
 * Because of `memo`, a pin is drawn again only when it gets another marker object, so changing an
 * existing object in place has no effect.
 */
import { memo } from 'react';
import { Picture } from '../../../design-system/Picture';
import { MapPin } from '../../../platform/map/MapView';
import type { MapMarker } from '../../../travel/map/drawing/mapShapes';

/** Draws a marker in the way that this platform's map needs. */
export const PlatformSpecificMarker = memo(({ marker }: { marker: MapMarker }) => {
  const { coordinate, title, description, onPress, onCalloutPress, tracksViewChanges = false } = marker;
  const shared = { coordinate, title, description, onPress, onCalloutPress, tracksViewChanges };
  // Only markers with children pass on an anchor and a `zIndex`.
  return marker.type === 'marker-with-children' ? (
    <MapPin {...shared} anchor={marker.centerPoint} zIndex={marker.zIndex}>
      {marker.children}
    </MapPin>
  ) : (
    <MapPin {...shared}>
      <Picture source={marker.source} />
    </MapPin>
  );
});
