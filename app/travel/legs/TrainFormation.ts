import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

export const Direction = { TO: 'TO', FROM: 'FROM' } as const;
export type Direction = (typeof Direction)[keyof typeof Direction];

export const State = { OPEN: 'OPEN', CLOSED: 'CLOSED' } as const;
export type State = (typeof State)[keyof typeof State];

const WagonDecoder = JsonDecoder.object(
  {
    length: JsonDecoder.number,
    state: JsonDecoder.enumeration(State, 'StateDecoder'),
    commercialNumber: JsonDecoder.optional(JsonDecoder.string),
    isFront: JsonDecoder.boolean,
  },
  'WagonDecoder',
);

export type Wagon = DecodedValue<typeof WagonDecoder>;

export const TrainFormationDecoder = JsonDecoder.object(
  {
    direction: JsonDecoder.enumeration(Direction, 'DirectionDecoder'),
    stopPoint: JsonDecoder.number,
    wagons: JsonDecoder.array(WagonDecoder, 'WagonsDecoder'),
  },
  'TrainFormationDecoder',
);

/** The wagons of a train as it stands at the platform. */
export type TrainFormation = DecodedValue<typeof TrainFormationDecoder>;
