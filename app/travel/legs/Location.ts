import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

export const LocationDecoder = JsonDecoder.object(
  { latitude: JsonDecoder.number, longitude: JsonDecoder.number },
  'LocationDecoder',
);

/** A point in degrees. */
export type Location = DecodedValue<typeof LocationDecoder>;
