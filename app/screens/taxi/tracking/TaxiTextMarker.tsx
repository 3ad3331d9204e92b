import type { ComponentProps } from 'react';
import { MapPin } from '../../../platform/map/MapView';
import { TextMarker } from '../../../travel/map/labels/TextMarker';

interface TaxiTextMarkerProps extends Pick<ComponentProps<typeof TextMarker>, 'alignVertical' | 'alignHorizontal'> {
  latitude: number;
  longitude: number;
  text: string;
  identifier?: string;
}

/** The marker for an address of the ride. */
export const TaxiTextMarker = ({
  latitude,
  longitude,
  text,
  alignVertical = 'top',
  alignHorizontal = 'center',
  identifier,
}: TaxiTextMarkerProps) => (
  <MapPin coordinate={{ latitude, longitude }} anchor={{ x: 0.5, y: 0.5 }} identifier={identifier}>
    <TextMarker
      text={text}
      delay={0}
      defaultWidth={55}
      alignVertical={alignVertical}
      alignHorizontal={alignHorizontal}
    />
  </MapPin>
);
