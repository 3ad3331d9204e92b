import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

const { array, object, optional, string } = JsonDecoder;

const AvailableViaZoneDecoder = object(
  {
    zoneId: string,
    displayName: string,
    description: string,
  },
  'AvailableViaZoneDecoder',
);

/** A zone that the traveller can add to the route. */
export type AvailableViaZone = DecodedValue<typeof AvailableViaZoneDecoder>;

export const AvailableViaZonesDecoder = optional(array(AvailableViaZoneDecoder, 'AvailableViaZonesDecoder'));
