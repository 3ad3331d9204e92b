import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

/**
 * The path of a leg as an encoded polyline, which is only decoded when a map draws it. Empty for a path without points.
 */
export const ShapeDecoder = JsonDecoder.string;

export type Shape = DecodedValue<typeof ShapeDecoder>;

export const ServiceJourneyDecoder = JsonDecoder.object(
  {
    id: JsonDecoder.string,
    privateCode: JsonDecoder.optional(JsonDecoder.string),
    shape: JsonDecoder.optional(ShapeDecoder),
    startDate: JsonDecoder.optional(JsonDecoder.string),
  },
  'ServiceJourneyDecoder',
);

/** One run of a vehicle from its first to its last stop. */
export type ServiceJourney = DecodedValue<typeof ServiceJourneyDecoder>;

export const ServiceJourneyStopDecoder = JsonDecoder.object(
  {
    id: JsonDecoder.string,
    displayName: JsonDecoder.string,
    departureScheduled: JsonDecoder.string,
    departureActual: JsonDecoder.optional(JsonDecoder.string),
    departureExpected: JsonDecoder.optional(JsonDecoder.string),
    arrivalScheduled: JsonDecoder.string,
    arrivalActual: JsonDecoder.optional(JsonDecoder.string),
    arrivalExpected: JsonDecoder.optional(JsonDecoder.string),
    cancellation: JsonDecoder.boolean,
    stopRuleMessage: JsonDecoder.optional(JsonDecoder.string),
  },
  'ServiceJourneyStopDecoder',
);

export type ServiceJourneyStop = DecodedValue<typeof ServiceJourneyStopDecoder>;
