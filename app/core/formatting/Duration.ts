import { type DecodedValue, JsonDecoder } from '../decoding/JsonDecoder';

export const DurationDecoder = JsonDecoder.object(
  { days: JsonDecoder.number, hours: JsonDecoder.number, minutes: JsonDecoder.number },
  'DurationDecoder',
);

/** A duration as the backend sends it, split into units. */
export type Duration = DecodedValue<typeof DurationDecoder>;
