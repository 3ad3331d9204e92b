import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

const { array, object, optional, string } = JsonDecoder;

export const LocalOperatorPlaceDecoder = object(
  {
    /** The tariff zone's code in the national stop register (NSR). */
    zoneNsrCode: string,
    /** Only set for stops, not for zones. */
    nsrCode: optional(string),
    categories: array(string, 'CategoriesDecoder'),
  },
  'LocalOperatorPlaceDecoder',
);

/** One end of a ticket, in the format of zone-ticket sales. */
export type LocalOperatorPlace = DecodedValue<typeof LocalOperatorPlaceDecoder>;

export const LocalOperatorPlaceDataDecoder = object(
  { from: LocalOperatorPlaceDecoder, to: LocalOperatorPlaceDecoder },
  'LocalOperatorPlaceDataDecoder',
);

export type LocalOperatorPlaceData = DecodedValue<typeof LocalOperatorPlaceDataDecoder>;
