import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

export const OperatorDecoder = JsonDecoder.object(
  { name: JsonDecoder.string, id: JsonDecoder.string },
  'OperatorDecoder',
);

export type Operator = DecodedValue<typeof OperatorDecoder>;

export const AuthorityDecoder = JsonDecoder.object(
  { id: JsonDecoder.string, name: JsonDecoder.string },
  'AuthorityDecoder',
);

export type Authority = DecodedValue<typeof AuthorityDecoder>;

export const LineDecoder = JsonDecoder.object(
  {
    name: JsonDecoder.string,
    colour: JsonDecoder.string,
    backgroundColour: JsonDecoder.optional(JsonDecoder.string),
    borderColour: JsonDecoder.optional(JsonDecoder.string),
    textColour: JsonDecoder.string,
    operator: JsonDecoder.optional(OperatorDecoder),
    serviceLineId: JsonDecoder.optional(JsonDecoder.string),
    serviceDestination: JsonDecoder.optional(JsonDecoder.string),
    serviceDeparture: JsonDecoder.optional(JsonDecoder.string),
  },
  'LineDecoder',
);

export type Line = DecodedValue<typeof LineDecoder>;
