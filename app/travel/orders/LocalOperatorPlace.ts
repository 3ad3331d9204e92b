import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

const { array, object, optional, string } = JsonDecoder;

export const LocalOperatorPlaceDecoder = object(
  {
    /** Of the tariff zone in the national stop register. */
    zoneNsrCode: string,
    /** Only when a stop was chosen. */
    nsrCode: optional(string),
    categories: array(string, 'CategoriesDecoder'),
  },
  'LocalOperatorPlaceDecoder',
);

/** One end of a ticket as the sale of zone tickets wants it. */
export type LocalOperatorPlace = DecodedValue<typeof LocalOperatorPlaceDecoder>;

export const LocalOperatorPlaceDataDecoder = object(
  { from: LocalOperatorPlaceDecoder, to: LocalOperatorPlaceDecoder },
  'LocalOperatorPlaceDataDecoder',
);

export type LocalOperatorPlaceData = DecodedValue<typeof LocalOperatorPlaceDataDecoder>;
